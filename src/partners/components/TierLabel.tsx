/*
 * Draws a pill in the tier's colour with its label on one line, choosing a text colour to go with
 * that background and a width limit that follows the screen.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { inkOn, readableOn } from '@/foundation/theme/colorTools';
import {
  cardContentWidthCurrent,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T80 } from '@/foundation/theme/textStyles';

type Props = {
  tierColor: string;
  mainTextColor: string;
  labelText?: string;
  style?: StyleProp<ViewStyle>;
};

/** How generous a sponsor is, in the organiser's words and colour. */
export function TierLabel({ tierColor, mainTextColor, labelText, style }: Props) {
  const { SCREEN_WIDTH } = useOrientationChange();
  // The text may take half of what is left of the card after one margin. With a card of 340 and a
  // margin of 20 that is 160, and a longer label is cut.
  const cardWidth = cardContentWidthCurrent(SCREEN_WIDTH);
  // The background can be any colour, so the theme's text colour can't simply be used on it.
  const color = readableOn(tierColor, mainTextColor, inkOn(tierColor), 4.5);
  return (
    <View style={[styles.pill, { backgroundColor: tierColor }, style]}>
      <Text
        numberOfLines={1}
        style={[T80, { color, maxWidth: (cardWidth - HORIZONTAL_SCREEN_MARGIN_CURRENT) / 2 }]}
      >
        {labelText}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', paddingHorizontal: 10, paddingVertical: 3, borderRadius: 12 },
});
