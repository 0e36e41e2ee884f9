import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { BroadcastingNowVesk } from '@/components/tags/BroadcastingNowVesk';
import { Text } from '@/components/text/Text';
import { agenda } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import type { SessionTimeTexts } from '@/foundation/time/sessionTimes';

/** "9:30 AM - 10 AM GMT +2", with the days where they need saying. */
function timeLine(time: SessionTimeTexts, zone: string) {
  const start = time.showStartDate ? `${time.startDay}  ${time.startTime}` : time.startTime;
  const end = time.showEndDate ? `${time.endDay}  ${time.endTime}` : time.endTime;
  return `${start} - ${end} ${zone}`;
}

type LineProps = {
  sessionTime: SessionTimeTexts;
  eventTimeZoneAbbreviation: string;
  mainTextColor: string;
};

export const SessionDateTimeText = (props: LineProps) => (
  <Text style={[T71, { color: props.mainTextColor }]}>
    {timeLine(props.sessionTime, props.eventTimeZoneAbbreviation)}
  </Text>
);

export const NotScheduledText = ({
  text,
  mainTextColor,
}: {
  text: string;
  mainTextColor: string;
}) => <Text style={[T71, { color: mainTextColor }]}>{text}</Text>;

type Props = { session: DecoratedSession; showLive?: boolean; mainTextColor: string };

/** When a session takes place: its day, its time by the event's clock and, from afar, by one's own. */
export function SessionTimeVesk({ session, showLive = false, mainTextColor }: Props): ReactNode {
  const { eventTime, localTime, sessionDuration, eventTimeZoneAbbreviation } =
    session.sessionTimeObject;
  if (!eventTime) {
    return <NotScheduledText text={session.notScheduledLabel} mainTextColor={mainTextColor} />;
  }
  const lines = [
    eventTime.startDay,
    `${timeLine(eventTime, eventTimeZoneAbbreviation)}  (${sessionDuration})`,
    localTime && timeLine(localTime, agenda.localTime),
  ];
  // One element: a list draws this for each of its rows.
  const texts = (
    <Text style={[T71, { color: mainTextColor }]}>{lines.filter(Boolean).join('\n')}</Text>
  );
  if (!showLive) return texts;
  return (
    <View>
      {texts}
      <BroadcastingNowVesk style={styles.live} />
    </View>
  );
}

const styles = StyleSheet.create({
  live: { position: 'absolute', top: 0, right: 0 },
});
