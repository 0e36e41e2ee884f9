import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BADGE_COLOR_CURRENT } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';

/** A dot on a corner of an icon. Its place is the caller's. */
export function Badge({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme();
  return <View style={[styles.dot, { borderColor: colors.backgroundSkinColor }, style]} />;
}

const styles = StyleSheet.create({
  dot: {
    zIndex: 1000,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    backgroundColor: BADGE_COLOR_CURRENT,
  },
});
