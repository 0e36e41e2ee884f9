import { type RefObject, startTransition, useEffect, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import type { Event } from '@/api/records/events';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { JoinCommunityCard } from '@/events/home/JoinCommunityCard';
import { UpcomingSessionsVesk } from '@/events/home/UpcomingSessionsVesk';
import type { CardsOrder } from '@/events/types';
import { CARD_NAMES } from '@/foundation/constants';
import { getAnswerState, isRefused } from '@/foundation/event/answersSlice';
import { getIsKindKnown } from '@/foundation/event/selectors';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import type { RootState } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';

const LowerCard = lazyPiece(async () => (await import('@/events/home/LowerCards')).LowerCard);

/** As many as a screen has room for. */
const FIRST = 2;

/** Keeps the place of cards whose order the server has not told yet. */
function Waiting() {
  const { colors } = useTheme();
  return <View style={[styles.waiting, { backgroundColor: colors.backgroundCardsColor }]} />;
}

// Some cards show nothing as long as they know nothing.
const mayCome = (state: RootState, name: 'tickets' | 'sessions') =>
  getAnswerState(state, name) === 'missing' && !isRefused(state, name);
const lacksTickets = (state: RootState) =>
  state.tickets.tickets.length === 0 && mayCome(state, 'tickets');
const lacksCards = (state: RootState) =>
  (!getIsKindKnown(state) && !isRefused(state, 'venue')) ||
  (!state.agenda.agendaSessions.sessions && mayCome(state, 'sessions'));

/** Says that further cards may come. Who has no ticket needn't hear of that offline. */
function MoreToCome() {
  const { isConnected } = useIsConnected();
  const mayHaveTickets = useStoreSelector(lacksTickets);
  const hasMore = useStoreSelector(lacksCards);
  if (isConnected) return hasMore || mayHaveTickets ? <FirstLoad /> : null;
  return hasMore ? <Notice icon="cloud-off-line-vesk" title={errors.noConnection} /> : null;
}

type Props = { order: CardsOrder; event: Event; parentRef: RefObject<ScrollView | null> };

/** The organiser's cards in their order. Those below the first screen are drawn after it. */
export function HomeCards({ order, event, parentRef }: Props) {
  const [areAllDrawn, setAreAllDrawn] = useState(false);
  useEffect(() => startTransition(() => setAreAllDrawn(true)), []);

  if (order.length === 0) return <Waiting />;
  const shown = order.filter(({ show }) => show);
  const cards = (areAllDrawn ? shown : shown.slice(0, FIRST)).map(({ name }, at) => {
    const key = `${at} ${name}`;
    if (name === CARD_NAMES.COMMUNITY_CARD) return <JoinCommunityCard key={key} />;
    if (name !== CARD_NAMES.UPCOMING_SESSIONS) {
      return <LowerCard key={key} name={name} event={event} />;
    }
    return (
      <ErrorBoundaryWithNavigation key={key} message={errors.generalError}>
        <UpcomingSessionsVesk parentRef={parentRef} />
      </ErrorBoundaryWithNavigation>
    );
  });
  return [<MoreToCome key="more to come" />, ...cards];
}

const styles = StyleSheet.create({ waiting: { height: 208, borderRadius: 16, opacity: 0.5 } });
