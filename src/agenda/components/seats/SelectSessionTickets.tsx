/*
 * Lists the selected tickets for one session and lets each take or give back its seat. The sheet
 * asks for the registrable sessions when it opens, and the rows come from a selector that joins
 * the tickets with this session's state. A press on a row sends its change straight away, so the
 * button at the bottom has nothing left to save and just closes the sheet.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SessionTicketsListItemVesk } from '@/agenda/components/seats/SessionTicketsListItemVesk';
import { getRegistrableSessions, setOrDeleteSessionRegistration } from '@/agenda/services/tickets';
import { getEnrichedSelectedTicketsSelector } from '@/agenda/ticketSelectors';
import type { SeatTicket } from '@/agenda/types';
import { PressArea } from '@/components/buttons/PressArea';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';
import { GREY_700, WHITE } from '@/foundation/theme/colors';
import { SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T50_MEDIUM, T70, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * Says once for the whole sheet that the session is full; the rows of the tickets concerned are
 * off but don't repeat it.
 */
const FullBanner = () => (
  <View role="status" style={styles.banner}>
    <CustomIcon name="information-line-vesk" size={SECONDARY_ICON_SIZE_CURRENT} color={WHITE} />
    <Text style={[T71, styles.bannerText]}>{agenda.registrationFullMsg}</Text>
  </View>
);

/**
 * The owner of the sheet hides it through close, which both the button at the bottom and the link
 * to the tickets call.
 */
type Props = { sessionId: number; close: () => void };

/** The selected tickets, each with its seat in a session or the reason why it can't have one. */
export function SelectSessionTickets({ sessionId, close }: Props) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const { mainTitleColor, mainTextColor: color } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  const tickets = useStoreSelector((state) => getEnrichedSelectedTicketsSelector(state, sessionId));

  // Asks again if the event changes while the sheet is open.
  useEffect(() => {
    dispatch(getRegistrableSessions({ eventId }));
  }, [dispatch, eventId]);

  // Passes on the state before the press: a ticket with registered true goes out with
  // isSessionAdded true, which marks the seat as one to give back. The result of the dispatch is
  // returned because the row awaits it to end its spinner.
  const toggleTicket = ({ id: ticketId, registered: isSessionAdded }: SeatTicket) =>
    dispatch(setOrDeleteSessionRegistration({ eventId, sessionId, ticketId, isSessionAdded }));

  function goToTickets() {
    // The sheet closes first, so that it doesn't stay open over the screen that follows.
    close();
    navigation.navigate('SelectAgendaTickets');
  }

  return (
    <View style={styles.sheet}>
      <Text role="heading" style={[T50_MEDIUM, { color: mainTitleColor }]}>
        {agenda.ticketSelectionTitle}
      </Text>
      {tickets.some(({ registrationFull }) => registrationFull) ? <FullBanner /> : null}
      <ScrollView style={styles.scroller} contentContainerStyle={styles.rows}>
        {tickets.map((ticket) => (
          <SessionTicketsListItemVesk key={ticket.id} ticket={ticket} toggleTicket={toggleTicket} />
        ))}
        <View style={styles.missing}>
          <Text style={[T71, { color }]}>{agenda.cantFindTickets}</Text>
          <PressArea role="link" hitSlop={{ top: 12, bottom: 12 }} onPress={goToTickets}>
            <Text style={[T70, styles.link, { color }]}>{agenda.myTickets}</Text>
          </PressArea>
        </View>
      </ScrollView>
      <PrimaryAccessibilityButton text={agenda.confirmTicketsSelection} onPress={close} />
    </View>
  );
}

/**
 * The sheet and the scroller both have flex 1, so the rows scroll in the space that is left while
 * the heading, the banner and the button stay in place.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, gap: 16, padding: 16 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: GREY_700,
  },
  bannerText: { flexShrink: 1, color: WHITE },
  scroller: { flex: 1 },
  rows: { gap: 12 },
  missing: { flexDirection: 'row', flexWrap: 'wrap' },
  link: { textDecorationLine: 'underline' },
});
