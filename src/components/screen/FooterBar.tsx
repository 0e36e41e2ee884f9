/*
 * Draws a row of buttons whose height comes from the tab bar's hook and whose colour follows the
 * colour mode. The caller's `style` is merged last and can override both.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBottomTabBarHeight } from '@/foundation/hooks/useBottomTabBarHeight';
import { OFF_WHITE_200 } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** The buttons at the end of a screen, as high as the tab bar. */
export function FooterBar({ children, style }: Props) {
  const { colors, colorMode } = useTheme();
  const backgroundColor = colorMode === 'dark' ? colors.backgroundCardsColor : OFF_WHITE_200;
  const height = useBottomTabBarHeight();
  // The padding counts within the height: at a height of 80 and an inset of 30, the buttons are
  // centred in the upper 50.
  const { bottom: paddingBottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor, height, paddingBottom }, style]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
  },
});
