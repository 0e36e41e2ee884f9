import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TicketTexts } from '@/agenda/components/tickets/TicketTexts';
import type { OwnedTicket } from '@/agenda/types';
import { OnOffSwitch } from '@/components/inputs/OnOffSwitch';
import { networkValidator } from '@/foundation/connection/connectivity';
import { CARD_BORDER_MEDIUM_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** Milliseconds. A switch that somebody taps twice would go back at once. */
const PAUSE = 1000;

type Props = {
  ticket: OwnedTicket;
  /** The only one: it can't be left out. */
  disabled: boolean;
  /** Ends when it is known what the ticket has and may have. */
  toggleTicket: (ticket: OwnedTicket) => Promise<unknown>;
};

/** A ticket, and whether seats are saved for it. */
export function TicketListItemVesk({ ticket, disabled, toggleTicket }: Props) {
  const { backgroundCardsColor: backgroundColor } = useTheme().colors;
  const isBusy = useRef(false);
  const lastChange = useRef(0);

  async function toggle() {
    const isRepeated = Math.abs(Date.now() - lastChange.current) < PAUSE;
    lastChange.current = Date.now();
    if (isRepeated || isBusy.current) return;
    isBusy.current = true;
    try {
      const isOnline = await networkValidator(() => {});
      if (isOnline) await toggleTicket(ticket);
    } finally {
      isBusy.current = false;
    }
  }

  return (
    <View style={[styles.row, { backgroundColor }]}>
      <TicketTexts ticket={ticket} isGrey={!ticket.selected} />
      {disabled ? null : (
        <OnOffSwitch
          aria-label={`${ticket.ticketName} ${ticket.id}`}
          isOn={ticket.selected}
          onChange={toggle}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...CARD_BORDER_MEDIUM_CURRENT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
  },
});
