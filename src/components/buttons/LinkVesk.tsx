/*
 * Dresses `VeskSecondaryButton` in the screen's own background colour and works out from the
 * colour mode what it turns to when pressed.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { PressAreaProps } from '@/components/buttons/PressArea';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Text } from '@/components/text/Text';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { T71_LANORD_MEDIUM } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = Omit<PressAreaProps, 'style' | 'children'> & {
  text?: string;
  /**
   * Drawn after the words, not instead of them. With children alone there is no spoken label
   * unless the caller passes `aria-label`.
   */
  children?: ReactNode;
  pressedDarken?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A text button that blends with the screen until it is pressed. */
export function LinkVesk({
  text,
  children,
  pressedDarken = true,
  style,
  textStyle,
  ...pressable
}: Props) {
  const { colors, colorMode } = useTheme();
  // In dark mode this is false whatever the caller asks for.
  const darken = pressedDarken && colorMode !== 'dark';
  // Chosen to go with `backgroundSkinColor`, the same colour that is laid behind the words below.
  // A caller whose `style` sets another background should pass a matching colour in `textStyle`,
  // since this one doesn't follow.
  const color = useMainColorOn('backgroundSkinColor');
  return (
    <VeskSecondaryButton
      aria-label={text}
      pressedColor={derivePressedColor(pressedBackground(colorMode), darken)}
      {...pressable}
      style={[{ backgroundColor: colors.backgroundSkinColor }, style]}
    >
      {text ? <Text style={[T71_LANORD_MEDIUM, { color }, textStyle]}>{text}</Text> : null}
      {children}
    </VeskSecondaryButton>
  );
}
