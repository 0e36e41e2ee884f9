/*
 * Draws one ticket as a checkbox for a seat in the session, and decides whether it can be pressed.
 * A refusal turns the row off and, where it has words, shows them under the ticket. A press needs
 * a connection and then hands the ticket to the caller; the tick itself follows the ticket's
 * registered field, so it changes when new data comes in and not at the press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TicketTexts } from '@/agenda/components/tickets/TicketTexts';
import type { SeatTicket } from '@/agenda/types';
import { PressArea } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { networkValidator } from '@/foundation/connection/connectivity';
import { agenda } from '@/foundation/texts';
import { ERROR_COLOR, GREY_400 } from '@/foundation/theme/colors';
import { ICON_SIZE_CURRENT, ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/** Why a ticket can't take a seat. Empty where it can; that the session is full is said elsewhere. */
export function refusalOf(ticket: SeatTicket) {
  // Has to come first: a ticket that holds a seat can give it back even if the session is full or
  // the limit is reached.
  if (ticket.registered) return undefined;
  if (ticket.registrationFull) return '';
  // The first reason that fits wins. A ticket that isn't registrable and also overlaps is said to
  // be not allowed, and the limit is named only if nothing else stands in the way.
  if (!ticket.registrable) return agenda.registrationTicketNotAllowed;
  if (ticket.overlapping) return agenda.overlappingMsg;
  return ticket.registrationsMaxLimitReached ? agenda.maxLimitReached : undefined;
}

type Props = {
  ticket: SeatTicket;
  /** Ends when the seat is saved or given back, or can't be. */
  toggleTicket: (ticket: SeatTicket) => Promise<unknown>;
};

/** A ticket, and whether it has a seat in the session. */
export function SessionTicketsListItemVesk({ ticket, toggleTicket }: Props) {
  const { mainTextColor } = useTheme().colors;
  const mainColor = useMainColorOn('backgroundCardsColor');
  const [isLoading, setIsLoading] = useState(false);
  const refusal = refusalOf(ticket);
  // Compared with undefined and not tested for truth, because a full session refuses without words
  // and must turn the row off as well.
  const isOff = refusal !== undefined;

  async function toggle() {
    // Kept in the row itself, so several tickets can be loading at the same time, each with its
    // own spinner. While it is true the row is disabled, and a second press can't send the same
    // change twice.
    setIsLoading(true);
    await toggleTicket(ticket);
    setIsLoading(false);
  }

  // The spinner takes the place of the checkbox icon and has its size, so the texts don't shift
  // while a change is under way. A row that is off has neither, unless it is loading.
  return (
    <PressArea
      role="checkbox"
      aria-checked={ticket.registered}
      aria-busy={isLoading}
      disabled={isOff || isLoading}
      onPress={() => networkValidator(toggle)}
      style={[styles.row, { borderColor: ticket.registered ? mainColor : GREY_400 }]}
    >
      <View style={styles.texts}>
        <TicketTexts ticket={ticket} isGrey={isOff} />
        {refusal ? (
          <View style={styles.refusal}>
            <CustomIcon
              name="information-line-vesk"
              size={ICON_SMALL_SIZE_CURRENT}
              color={ERROR_COLOR}
            />
            <Text style={[T81, styles.reason]}>{refusal}</Text>
          </View>
        ) : null}
      </View>
      {isLoading ? <Spinner loaderSize={styles.box} /> : null}
      {isOff || isLoading ? null : (
        <CustomIcon
          name={ticket.registered ? 'checkbox-fill-vesk' : 'checkbox-blank-line-vesk'}
          size={ICON_SIZE_CURRENT}
          color={ticket.registered ? mainColor : mainTextColor}
        />
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    opacity: 1, // why it is off has to be read in the dark, too
  },
  texts: { flex: 1, gap: 8 },
  refusal: { flexDirection: 'row', gap: 4 },
  reason: { flexShrink: 1, color: ERROR_COLOR },
  box: { width: ICON_SIZE_CURRENT, height: ICON_SIZE_CURRENT },
});
