/*
 * Lists the person's tickets and lets them switch each one on or off for the agenda. The store
 * owns the selection: a press dispatches a change, and the enriched tickets come back through the
 * selector with a new selected flag. Pulling the list down loads the tickets of the open event
 * again. The list is an inner component, so that the error boundary around it covers its selectors
 * too.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { MissingTicket } from '@/agenda/components/tickets/MissingTicket';
import { TicketListItemVesk } from '@/agenda/components/tickets/TicketListItemVesk';
import { getEventTickets, resetSelectedTicket, selectTicket } from '@/agenda/services/tickets';
import { getEnrichedWithNameAndSelectedTicketsSelector } from '@/agenda/ticketSelectors';
import type { OwnedTicket } from '@/agenda/types';
import { EmptyList } from '@/components/lists/EmptyList';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { Text } from '@/components/text/Text';
import { getAnswerState } from '@/foundation/event/answersSlice';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda, errors } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

function Tickets() {
  const dispatch = useStoreDispatch();
  const { backgroundSkinColor, mainTextColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  const tickets = useStoreSelector(getEnrichedWithNameAndSelectedTicketsSelector);
  // Feeds two indicators: the pull's wheel while there are tickets to show, and the empty list's
  // own loading state on the first load. With tickets present only the wheel can turn, and with
  // none only the empty list can show loading.
  const isLoading = useStoreSelector((state) => state.tickets.loading);
  // Later on, the wheel of a pull is enough.
  const isFirstLoad = useStoreSelector((state) => getAnswerState(state, 'tickets') === 'coming');
  // The hint about choosing tickets for registration makes sense only where registration is on and
  // there is a ticket to choose.
  const hasSeats = useStoreSelector((state) => state.agenda.isRegistrationEnabled);
  const isEmpty = tickets.length === 0;

  // The flag comes from the ticket as it was last rendered, so a press always asks for the
  // opposite of what is on the screen.
  const toggleTicket = async ({ id, selected }: OwnedTicket) => {
    // Selecting is awaited, so the promise given to the list item settles after selectTicket has
    // finished; taking a ticket back is dispatched without waiting.
    if (selected) dispatch(resetSelectedTicket(id));
    else await dispatch(selectTicket(id));
  };

  // A single ticket is passed as disabled, since there is no other to switch to; from two tickets
  // on, each can be toggled.
  return (
    <View style={[styles.page, { backgroundColor: backgroundSkinColor }]}>
      <ScrollView
        refreshControl={
          <PullToRefresh
            refreshing={isLoading && !isEmpty}
            onRefresh={() => dispatch(getEventTickets(eventId))}
          />
        }
        contentContainerStyle={styles.list}
      >
        {isEmpty ? (
          <EmptyList
            isLoading={isLoading && isFirstLoad}
            title={agenda.noTickets}
            text={agenda.getTickets}
          />
        ) : null}
        {hasSeats && !isEmpty ? (
          <Text style={[T71, styles.header, { color: mainTextColor }]}>
            {agenda.selectRegistrationsTickets}
          </Text>
        ) : null}
        {tickets.map((ticket) => (
          <TicketListItemVesk
            key={ticket.id}
            ticket={ticket}
            disabled={tickets.length === 1}
            toggleTicket={toggleTicket}
          />
        ))}
      </ScrollView>
      <MissingTicket />
    </View>
  );
}

/** The person's tickets for the open event, and those of them for which seats are saved. */
export const SelectAgendaTicketsVesk = () => (
  <ErrorBoundaryWithNavigation message={errors.generalError}>
    <Tickets />
  </ErrorBoundaryWithNavigation>
);

/**
 * flexGrow lets the content fill the page even when short, while a longer list can still grow and
 * scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flexGrow: 1, gap: 12, padding: 16 },
  header: { textAlign: 'center', marginBottom: 4 },
});
