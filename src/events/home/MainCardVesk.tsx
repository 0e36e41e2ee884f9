/*
 * Shows an event's name, dates and venue, leaving out whichever is empty. The name is first laid
 * out in large type; if its measured height shows that it needs a fourth line, the state switches
 * it to smaller type on the next render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Event } from '@/api/records/events';
import { Text } from '@/components/text/Text';
import { getEventDateRange } from '@/events/eventDates';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { T31_MEDIUM, T41, T60_INTER_REGULAR, T70 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

// Lines as tight as in the styles themselves would cut off the letters that reach below them.
const LARGE = { ...T31_MEDIUM, lineHeight: 32 };
/**
 * Four lines of this take 104 points, less than the limit of 112, so the height can't tell
 * afterwards that the name was long.
 */
const SMALL = { ...T41, lineHeight: 26 };
/** From this height on a name takes more than three lines. */
const LONG_NAME = 3.5 * LARGE.lineHeight;

/** What, when and where. */
export function MainCardVesk({ event }: { event: Event }) {
  const { colors } = useTheme();
  const [hasLongName, setHasLongName] = useState(false);
  const { name, hideDates, datesPlaceholder, startTimestamp, endTimestamp, timezone } = event;
  // Hidden dates give way to the placeholder; if that is empty as well, the line is dropped.
  const dates = hideDates
    ? datesPlaceholder
    : getEventDateRange(startTimestamp, endTimestamp, timezone);
  const color = colors.mainTextColor;

  return (
    <View style={[styles.card, { backgroundColor: colors.backgroundCardsColor }]}>
      {name ? (
        <Text
          role="heading"
          numberOfLines={4}
          onLayout={({ nativeEvent }) => {
            // Three large lines are 96 points high and four are 128, with the limit between them.
            // The flag is only ever set, never cleared: clearing it at the smaller height would
            // switch the name back and forth without end.
            if (nativeEvent.layout.height > LONG_NAME) setHasLongName(true);
          }}
          style={[hasLongName ? SMALL : LARGE, { color: colors.mainTitleColor }]}
        >
          {name}
        </Text>
      ) : null}
      {dates ? <Text style={[T60_INTER_REGULAR, { color }]}>{dates}</Text> : null}
      {event.venue?.name ? <Text style={[T70, { color }]}>{event.venue.name}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD_BORDER_CURRENT, padding: 16, gap: 4 },
});
