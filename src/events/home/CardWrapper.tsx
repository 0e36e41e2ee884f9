import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** A box for the simple cards. */
export function CardWrapper({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const { colors } = useTheme();
  return (
    <View style={[styles.card, { backgroundColor: colors.backgroundCardsColor }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD_BORDER_CURRENT, alignItems: 'center', justifyContent: 'center' },
});
