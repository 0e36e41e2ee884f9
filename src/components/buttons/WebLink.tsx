import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Text } from '@/components/text/Text';
import { BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';
import { T70 } from '@/foundation/theme/textStyles';

type Props = {
  text: string;
  onPress: () => void;
  color: string;
  iconName?: GlyphName;
  style?: StyleProp<ViewStyle>;
};

/** A web address that can be pressed. */
export const WebLink = ({
  text,
  onPress,
  color,
  iconName = 'external-link-line-vesk',
  style,
}: Props) => (
  <VeskSecondaryButton
    role="link"
    aria-label={text}
    pressedDarken
    iconName={iconName}
    textColor={color}
    onPress={onPress}
    style={[styles.link, style]}
  >
    <Text selectable numberOfLines={2} style={[T70, styles.text, { color }]}>
      {text}
    </Text>
  </VeskSecondaryButton>
);

const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-start',
    justifyContent: 'flex-start',
    height: 'auto',
    minHeight: 32,
    marginHorizontal: 8,
    borderWidth: 0,
    borderRadius: 4,
    backgroundColor: BACKGROUND_COLOR_CURRENT,
  },
  text: { flexShrink: 1 },
});
