import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T50 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  text: string;
  iconName?: GlyphName;
  font?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A title of at most two lines, with an icon before it. */
export function TitleVesk({ text, iconName, font, style }: Props) {
  const color = useTheme().colors.mainTitleColor;
  return (
    <View style={[styles.row, style]}>
      {iconName ? <CustomIcon name={iconName} size={ICON_SIZE_CURRENT} color={color} /> : null}
      <Text role="heading" numberOfLines={2} style={[T50, styles.text, font, { color }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 8 },
  text: { flexShrink: 1 },
});
