/*
 * Shows a location as a pin icon and one line of text, both in the theme's main text colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { locationAtEvent: string; style?: StyleProp<ViewStyle> };

/** Where a partner is to be found. */
export function Booth({ locationAtEvent, style }: Props) {
  const color = useTheme().colors.mainTextColor;
  return (
    <View style={[styles.row, style]}>
      <CustomIcon name="map-pin-line-vesk" size={ICON_SMALL_SIZE_CURRENT} color={color} />
      <Text numberOfLines={1} style={[T71, styles.text, { color }]}>
        {locationAtEvent}
      </Text>
    </View>
  );
}

/**
 * A long location is cut rather than pushed out of the row: the row is never wider than its
 * parent, and only the text may shrink, so the icon keeps its size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: '100%' },
  text: { flexShrink: 1 },
});
