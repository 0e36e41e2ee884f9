/*
 * Shows a ticket's name above its number, both selectable so that they can be copied. Grey
 * replaces the theme's colours for a ticket that the caller marks so.
 */
import { StyleSheet, View } from 'react-native';
import type { Ticket } from '@/api/records/tickets';
import { Text } from '@/components/text/Text';
import { eventHome } from '@/foundation/texts';
import { GREY_500 } from '@/foundation/theme/colors';
import { T60_MEDIUM, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * Asks for two fields and no more, so records other than a full ticket fit too.
 */
type Props = { ticket: Pick<Ticket, 'id' | 'ticketName'>; isGrey: boolean };

/** What a ticket is called, and its number. */
export function TicketTexts({ ticket, isGrey }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  return (
    <View style={styles.texts}>
      <Text
        selectable
        numberOfLines={3}
        style={[T60_MEDIUM, { color: isGrey ? GREY_500 : mainTitleColor }]}
      >
        {ticket.ticketName}
      </Text>
      <Text selectable style={[T71, { color: isGrey ? GREY_500 : mainTextColor }]}>
        {`${eventHome.ticketNumber} ${ticket.id}`}
      </Text>
    </View>
  );
}

/**
 * Lets a long name wrap within its row instead of pushing aside what stands next to it.
 */
const styles = StyleSheet.create({ texts: { flexShrink: 1, gap: 4 } });
