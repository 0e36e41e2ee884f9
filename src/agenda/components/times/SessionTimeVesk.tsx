import { StyleSheet, type ViewStyle } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { BroadcastingNowVesk } from '@/components/tags/BroadcastingNowVesk';
import { agenda } from '@/foundation/texts';
import { inColor } from '@/foundation/theme/colorStyles';
import { T71 } from '@/foundation/theme/textStyles';
import type { SessionTimeTexts } from '@/foundation/time/sessionTimes';
import { Box, Words } from '@/platform/listElements';

/** "9:30 AM - 10 AM GMT +2", with the days where they need saying. */
function timeLine(time: SessionTimeTexts, zone: string) {
  const start = time.showStartDate ? `${time.startDay}  ${time.startTime}` : time.startTime;
  const end = time.showEndDate ? `${time.endDay}  ${time.endTime}` : time.endTime;
  return `${start} - ${end} ${zone}`;
}

/** The day, the time by the event's clock and, from afar, by one's own. */
function timesOf({ sessionTimeObject, notScheduledLabel }: DecoratedSession) {
  const { eventTime, localTime, sessionDuration, eventTimeZoneAbbreviation } = sessionTimeObject;
  if (!eventTime) return notScheduledLabel;
  const lines = [
    eventTime.startDay,
    `${timeLine(eventTime, eventTimeZoneAbbreviation)}  (${sessionDuration})`,
  ];
  if (localTime) lines.push(timeLine(localTime, agenda.localTime));
  return lines.join('\n');
}

type Props = {
  session: DecoratedSession;
  showLive?: boolean;
  mainTextColor: string;
  style?: Pick<ViewStyle, 'marginLeft'>;
};

/** When a session takes place, or that it is not scheduled yet. */
export function SessionTimeVesk({ session, showLive = false, mainTextColor, style }: Props) {
  const look = [T71, inColor(mainTextColor)];
  const times = timesOf(session);
  if (!showLive) return <Words look={[...look, style]}>{times}</Words>;
  return (
    <Box look={[styles.row, style]}>
      <Words look={look}>{times}</Words>
      <BroadcastingNowVesk />
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
});
