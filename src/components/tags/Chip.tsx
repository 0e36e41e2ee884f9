import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { ChipStyle, ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';

type Props = {
  label: string;
  textColor: string;
  fillColor?: string;
  borderColor?: string;
  backgroundColor?: string;
  iconName?: GlyphName;
  style?: StyleProp<ViewStyle>;
};

/** A fingertip's height, and no more than half the way to the chips beside it. */
export const CHIP_TOUCH_AREA = { top: 6, bottom: 6, left: 4, right: 4 };

/** A label in a box. It can't be pressed; `Tag` can. */
export function Chip({
  label,
  textColor,
  fillColor,
  borderColor = fillColor ?? textColor,
  backgroundColor = fillColor ?? 'transparent',
  iconName,
  style,
}: Props) {
  return (
    <View style={[ChipStyle.chipWrap, { borderColor, backgroundColor, maxWidth: '100%' }, style]}>
      {iconName ? (
        <CustomIcon name={iconName} size={ICON_SMALL_SIZE_CURRENT} color={textColor} />
      ) : null}
      <Text numberOfLines={1} style={[ChipStyle.chip, { color: textColor, flexShrink: 1 }]}>
        {label}
      </Text>
    </View>
  );
}
