import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useMemo, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { toggleFavourite, updateCurrentSession } from '@/agenda/actions';
import {
  decorateSessionsSelector,
  extractWebcastStatus,
  getTodayGeneralSessions,
  getTodayRegisteredSessions,
  getUpcoming,
  isTodayBeforeAgendaSelector,
  sessionLifecycleStatuses,
} from '@/agenda/selectors';
import type { DecoratedSession } from '@/agenda/types';
import { EventHomeTitle } from '@/events/home/EventHomeTitle';
import { UpcomingSessionCard } from '@/events/home/UpcomingSessionCard';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { usePeriodicRerender } from '@/foundation/hooks/usePeriodicRerender';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { eventHome } from '@/foundation/texts';
import { glideTo } from '@/foundation/theme/motion';

/** Milliseconds after the event's splash has gone. */
const SCROLL_DELAY = 1500;
/** Points between the card and the header above it. */
const MARGIN = 16;

/** Which of the person's hearts and seats have come since the agenda was last asked for. */
const getOwnAnswers = ({ answers: { to } }: RootState) => {
  const asked = to.sessions?.asked ?? 0;
  const came = Object.entries(to).filter(([, answer]) => answer && answer.came > asked);
  return ['markers', 'seats'].filter((kind) => came.some(([name]) => name.startsWith(kind))).join();
};

/** They stay in place while somebody looks at them: a heart pressed here moves none. */
function useSessionsOfVisit() {
  const general = useStoreSelector(getTodayGeneralSessions);
  const own = useStoreSelector(getTodayRegisteredSessions);
  const ownAnswers = useStoreSelector(getOwnAnswers);
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: chosen for each refresh and each visit
  return useMemo(() => ({ general, own }), [general, ownAnswers, isFocused]);
}

/** What is next: the person's own sessions or, without any, everybody's. */
function useUpcomingSessions() {
  usePeriodicRerender(); // the clock decides too
  const visit = useSessionsOfVisit();
  const own = getUpcoming(visit.own);
  const isAhead = useStoreSelector(isTodayBeforeAgendaSelector);
  const isOwn = own.length > 0;
  const raw = isOwn ? own : getUpcoming(visit.general);
  const sessions = useStoreSelector((state) => decorateSessionsSelector(state, { sessions: raw }));
  const [mine, everybodys] = isAhead
    ? [eventHome.myUpcomingSessions, eventHome.upcomingSessions]
    : [eventHome.myUpcomingSessionsToday, eventHome.upcomingSessionsToday];
  return { sessions, title: isOwn ? mine : everybodys };
}

/** Props that bring the card into view once the event's splash has gone. */
function useAutoScroll(parent: RefObject<ScrollView | null>) {
  const card = useRef<View>(null);
  const isLaidOut = useRef(false);
  const isOn = useFeatureFlag(featureFlagKeys.mobileUpcomingSessionCardAutoScroll);
  const showSplash = useStoreSelector((state) => state.eventSplash.showSplash);

  useEffect(() => {
    if (!isOn || showSplash || !isLaidOut.current) return;
    // Measured only then: a browser doesn't tell when a late card above has moved this one.
    const timer = setTimeout(
      () => card.current?.measure((_x, y) => glideTo(parent.current, { y: y - MARGIN })),
      SCROLL_DELAY,
    );
    return () => clearTimeout(timer);
  }, [isOn, showSplash, parent]);

  const onLayout = () => {
    isLaidOut.current = true;
  };
  return { ref: card, onLayout };
}

type Props = { parentRef: RefObject<ScrollView | null> };

export function UpcomingSessionsVesk({ parentRef }: Props) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const { sessions, title } = useUpcomingSessions();
  const autoScroll = useAutoScroll(parentRef);

  const open = useCallback(
    (session: DecoratedSession) => {
      dispatch(updateCurrentSession(session.id));
      navigation.navigate('Session', { isFromAgenda: false });
    },
    [dispatch, navigation],
  );
  const addToMyFavorites = useCallback(
    (session: DecoratedSession) => dispatch(toggleFavourite(session)),
    [dispatch],
  );

  if (sessions.length === 0) return null;
  return (
    <View {...autoScroll} style={styles.card}>
      <EventHomeTitle title={title} />
      {sessions.map((session) => (
        <UpcomingSessionCard
          key={session.id}
          session={session}
          isLive={extractWebcastStatus(session) === sessionLifecycleStatuses.ONGOING}
          onPress={open}
          addToMyFavorites={addToMyFavorites}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
