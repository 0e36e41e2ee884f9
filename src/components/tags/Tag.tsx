import { StyleSheet } from 'react-native';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { CHIP_TOUCH_AREA } from '@/components/tags/Chip';
import { Text } from '@/components/text/Text';
import { chosen } from '@/foundation/texts/spoken';
import { GREY_400, GREY_600 } from '@/foundation/theme/colors';
import { ChipStyle, TAG_HEIGHT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  tagText?: string;
  isTagSelected?: boolean;
  /** Without it the tag is disabled. */
  onTagPress?: () => void;
  disabled?: boolean;
  textColor: string;
  fillColor: string;
  borderColor: string;
};

/** A chip that is chosen or not. Whoever shows it keeps the choice. */
export function Tag({
  tagText = '',
  isTagSelected = false,
  onTagPress,
  disabled = false,
  textColor,
  fillColor,
  borderColor,
}: Props) {
  const isDark = useTheme().colorMode === 'dark';
  if (!tagText) return null;
  return (
    <VeskSecondaryButton
      aria-label={tagText}
      {...chosen(isTagSelected)}
      disabled={disabled || !onTagPress}
      disabledStyle={{ backgroundColor: isDark ? GREY_600 : GREY_400 }}
      hitSlop={CHIP_TOUCH_AREA}
      pressedDarken={!isTagSelected}
      onPress={onTagPress}
      style={[ChipStyle.chipWrap, styles.tag, { borderColor, backgroundColor: fillColor }]}
    >
      <Text numberOfLines={3} style={[ChipStyle.chip, { color: textColor, flexShrink: 1 }]}>
        {tagText}
      </Text>
    </VeskSecondaryButton>
  );
}

const styles = StyleSheet.create({
  /** As high as a long name needs. */
  tag: { height: 'auto', minHeight: TAG_HEIGHT, paddingVertical: 4 },
});
