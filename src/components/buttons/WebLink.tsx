/*
 * Shows an address as a link by dressing up VeskSecondaryButton: it passes its own text as
 * children and restyles the box around it. What a press does is left to the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Text } from '@/components/text/Text';
import { T70 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  text: string;
  onPress: () => void;
  color: string;
  iconName?: GlyphName;
  style?: StyleProp<ViewStyle>;
};

/** A web address that can be pressed. */
export function WebLink({
  text,
  onPress,
  color,
  iconName = 'external-link-line-vesk',
  style,
}: Props) {
  // Passed inside the style because the button reads its fill, and from that its pressed colour,
  // there.
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  return (
    <VeskSecondaryButton
      role="link"
      aria-label={text}
      pressedDarken
      iconName={iconName}
      textColor={color}
      onPress={onPress}
      style={[styles.link, { backgroundColor }, style]}
    >
      <Text selectable numberOfLines={2} style={[T70, styles.text, { color }]}>
        {text}
      </Text>
    </VeskSecondaryButton>
  );
}

/**
 * The automatic height lifts the button's fixed one, so that a second line fits, and the minimum
 * keeps short links at 32.
 */
const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-start',
    justifyContent: 'flex-start',
    height: 'auto',
    minHeight: 32,
    marginHorizontal: 8,
    borderWidth: 0,
    borderRadius: 4,
  },
  text: { flexShrink: 1 },
});
