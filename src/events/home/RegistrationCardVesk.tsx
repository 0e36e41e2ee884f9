/*
 * Lays the tickets from the store side by side in a horizontal pager, each exactly as wide as a
 * card. The scroll position is the source of the current page: scrolling sets it, and the
 * indicators below display it. Choosing an indicator merely scrolls the pager, and the page number
 * follows from that.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getEnrichedWithNameAndSelectedTicketsSelector } from '@/agenda/selectors';
import { CardTitle } from '@/components/cards/CardTitle';
import { IndexIndicatorsVesk } from '@/components/lists/IndexIndicatorsVesk';
import { RegistrationTicketVesk } from '@/events/home/RegistrationTicketVesk';
import { useCardWidth } from '@/events/home/useCardWidth';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { eventHome } from '@/foundation/texts';
import { glideTo } from '@/foundation/theme/motion';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/** The person's tickets, a page for each. */
export function RegistrationCardVesk() {
  const { colors } = useTheme();
  const color = useMainColorOn('backgroundSkinColor');
  // Pager, tickets and page arithmetic must all use this one width, or the pages would stop
  // between two tickets.
  const width = useCardWidth();
  const pages = useRef<ScrollView>(null);
  // The offset divided by the width, rounded, so it changes halfway: at a width of 343, an offset
  // of 150 is still page 0 and 200 is page 1.
  const [page, setPage] = useState(0);
  const tickets = useStoreSelector(getEnrichedWithNameAndSelectedTicketsSelector);
  // Without tickets there is no title either. With a single ticket the card is drawn, but without
  // indicators.
  if (tickets.length === 0) return null;

  return (
    <View style={styles.card}>
      <CardTitle text={eventHome.yourTickets} color={colors.mainTitleColor} />
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        style={{ width }}
      >
        {tickets.map((ticket) => (
          <RegistrationTicketVesk key={ticket.id} ticket={ticket} width={width} />
        ))}
      </ScrollView>
      {tickets.length > 1 ? (
        <IndexIndicatorsVesk
          name="Ticket"
          numOfIndicators={tickets.length}
          selectedIndicatorIndex={page}
          backgroundColor={color}
          onChoose={(index) => glideTo(pages.current, { x: index * width })}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 12, alignSelf: 'center' } });
