/*
 * Draws the active filters as a wrapping row of removable chips, for the agenda and for the
 * partners' tags alike. The component holds no state: a press hands the chip to clearFilter, and
 * the chip goes away once the caller passes a shorter activeFilters.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FilterChip } from '@/agenda/types';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { agenda } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  SECONDARY_ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/** A choice of the agenda's filter, or a tag of the partners' one. */
type Chip = FilterChip | { type?: undefined; id: number | string; name: string; count?: number };

/**
 * One is inferred from activeFilters, so clearFilter receives the caller's own kind of chip and
 * not the wider union.
 */
type Props<One extends Chip> = {
  activeFilters: One[];
  clearFilter: (chip: One) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * A partners' tag named Food with a count of 3 reads "Food (3)"; a count of 0 or none leaves
 * "Food". A sublocation prefers its fullName, which also tells the main location.
 */
function textOf(chip: Chip) {
  if (chip.type === undefined && chip.count) return `${chip.name} (${chip.count})`;
  return (chip.type === 'sublocations' && chip.fullName) || chip.name;
}

/** What a list is filtered by. A press on one takes it away. */
export function ChosenFilters<One extends Chip>({ activeFilters, clearFilter, style }: Props<One>) {
  const { colors } = useTheme();
  const color = useMainColorOn('backgroundSkinColor');
  return (
    <View style={[styles.row, style]}>
      {activeFilters.map((chip) => {
        // Speakers skip textOf, because their name is drawn in a style of its own after a prefix.
        const isSpeaker = chip.type === 'speakers';
        const text = isSpeaker ? chip.fullName : textOf(chip);
        // The key joins type and id, since a tag and a location may both have the id 1.
        return (
          <VeskSecondaryButton
            key={`${chip.type} ${chip.id}`}
            aria-label={`Remove filter: ${text}`}
            onPress={() => clearFilter(chip)}
            pressedDarken
            style={[
              styles.chip,
              { borderColor: color, backgroundColor: colors.backgroundSkinColor },
            ]}
          >
            <Text numberOfLines={1} style={[T71, styles.text, { color }]}>
              {isSpeaker ? `${agenda.speaker}: ` : null}
              <Text style={isSpeaker ? [T70, { color }] : null}>{text}</Text>
            </Text>
            <CustomIcon name="close-line-vesk" size={SECONDARY_ICON_SIZE_CURRENT} color={color} />
          </VeskSecondaryButton>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  chip: { borderWidth: 1 },
  text: { flexShrink: 1 },
});
