import { StyleSheet } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { BroadcastingNowVesk } from '@/components/tags/BroadcastingNowVesk';
import { agenda } from '@/foundation/texts';
import { inColor } from '@/foundation/theme/colorStyles';
import { T71, T80 } from '@/foundation/theme/textStyles';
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
};

/** When a session takes place, or that it is not scheduled yet. */
export function SessionTimeVesk({ session, showLive = false, mainTextColor }: Props) {
  const texts = <Words look={[T71, inColor(mainTextColor)]}>{timesOf(session)}</Words>;
  if (!showLive) return texts;
  return (
    <Box look={styles.times}>
      {texts}
      <BroadcastingNowVesk iconSize={6} textStyle={T80} style={styles.live} />
    </Box>
  );
}

const styles = StyleSheet.create({
  times: { position: 'relative' },
  /** As high as the first line, so that the second one has all the width. */
  live: { position: 'absolute', top: -1, right: 0, height: 20, paddingHorizontal: 6 },
});
