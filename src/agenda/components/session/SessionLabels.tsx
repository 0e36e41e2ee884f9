/*
 * Lines up a session's seat label, a tag while it is being broadcast, and a clock for its time.
 * The status picks the pieces: a countdown before the start and while starting, progress while it
 * is on, and no clock for another status. The timer sits in Clock, so its ticks don't redraw the
 * labels beside it.
 */
import { StyleSheet, View } from 'react-native';
import { CounterToBroadcastVesk } from '@/agenda/components/broadcast/CounterToBroadcastVesk';
import { PlaybackProgressVesk } from '@/agenda/components/broadcast/PlaybackProgressVesk';
import { SessionRegistrationLabel } from '@/agenda/components/seats/SessionRegistrationLabel';
import { type SessionStatus, sessionLifecycleStatuses } from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';
import { BroadcastingNowVesk } from '@/components/tags/BroadcastingNowVesk';
import { usePeriodicRerender } from '@/foundation/hooks/usePeriodicRerender';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { SECOND } from '@/foundation/time/timestamps';

const { BEFORE_START, STARTING, ONGOING } = sessionLifecycleStatuses;

type Props = { session: DecoratedSession; sessionLifeCycleStatus: SessionStatus };

/** The one piece of the page that is drawn anew each second. */
function Clock({ session, sessionLifeCycleStatus: status }: Props) {
  // If the hook gives nothing yet, the current time steps in, so both displays have a time to
  // reckon with.
  const lastRenderTime = usePeriodicRerender(SECOND) || Date.now();
  const { absoluteStartTime, absoluteEndTime } = session;
  const times = { absoluteStartTime, absoluteEndTime, lastRenderTime };
  // STARTING still gets the countdown; it turns into progress at ONGOING.
  return status === ONGOING ? (
    <PlaybackProgressVesk {...times} />
  ) : (
    <CounterToBroadcastVesk {...times} />
  );
}

/** What there is to know of a session's seats, and how its time stands. */
export function SessionLabels(props: Props) {
  // The props are kept whole because Clock takes the same ones.
  const { session, sessionLifeCycleStatus: status } = props;
  // With a status outside these three Clock is unmounted, and the redrawing each second ends with
  // it.
  return (
    <View style={styles.row}>
      <SessionRegistrationLabel session={session} style={styles.label} />
      {status === ONGOING ? <BroadcastingNowVesk /> : null}
      {[BEFORE_START, STARTING, ONGOING].some((one) => one === status) ? (
        <Clock {...props} />
      ) : null}
    </View>
  );
}

/**
 * The row centres its items with their margins included, so a bottom margin on the label would
 * lift it above its neighbours. Distances come from gap, also between wrapped lines.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 0 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: HORIZONTAL_SCREEN_MARGIN_CURRENT / 2,
    marginVertical: VERTICAL_MARGIN_CURRENT / 2,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});
