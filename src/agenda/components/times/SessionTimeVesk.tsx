/*
 * Turns a session's times into lines of text and draws them. The first line is the day, or the
 * label for a session that is not scheduled, and the rest are times. That order is a rule between
 * the two halves: the component splits off the first line to put the live tag beside it.
 */
import { StyleSheet } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { BroadcastingNowVesk } from '@/components/tags/BroadcastingNowVesk';
import { agenda } from '@/foundation/texts';
import { inColor } from '@/foundation/theme/colorStyles';
import { T71 } from '@/foundation/theme/textStyles';
import type { SessionTimeTexts } from '@/foundation/time/sessionTimes';
import { Box, Words } from '@/platform/listElements';

/** "9:30 AM - 10 AM GMT +2", with the days where they need saying. */
function timeLine(time: SessionTimeTexts, zone: string) {
  // Each end has its own flag. With both set, a night session reads "Mon  11 PM - Tue  1 AM GMT
  // +2".
  const start = time.showStartDate ? `${time.startDay}  ${time.startTime}` : time.startTime;
  const end = time.showEndDate ? `${time.endDay}  ${time.endTime}` : time.endTime;
  return `${start} - ${end} ${zone}`;
}

/** The day, the time by the event's clock and, from afar, by one's own. */
function timesOf({ sessionTimeObject, notScheduledLabel }: DecoratedSession) {
  const { eventTime, localTime, sessionDuration, eventTimeZoneAbbreviation } = sessionTimeObject;
  // Without an event time the label is the single line, so no times follow it.
  if (!eventTime) return [notScheduledLabel];
  const lines = [
    eventTime.startDay,
    `${timeLine(eventTime, eventTimeZoneAbbreviation)}  (${sessionDuration})`,
  ];
  // The local line comes last and names no zone, but carries the words for local time in its
  // place.
  if (localTime) lines.push(timeLine(localTime, agenda.localTime));
  return lines;
}

type Props = {
  session: DecoratedSession;
  showLive?: boolean;
  mainTextColor: string;
};

/** When a session takes place, or that it is not scheduled yet. */
export function SessionTimeVesk({ session, showLive = false, mainTextColor }: Props) {
  const look = [T71, inColor(mainTextColor)];
  const [day, ...times] = timesOf(session);
  // Without the live tag a single text with line breaks is enough, which spares views in long
  // lists.
  if (!showLive) return <Words look={look}>{[day, ...times].join('\n')}</Words>;
  return (
    <>
      <Box look={styles.day}>
        <Words look={[look, styles.grow]}>{day}</Words>
        <BroadcastingNowVesk />
      </Box>
      <Words look={look}>{times.join('\n')}</Words>
    </>
  );
}

/**
 * The day takes the free width, which moves the live tag to the end of the row.
 */
const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
});
