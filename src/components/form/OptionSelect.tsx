import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import type { OptionRowProps } from '@/components/form/types';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { chosen } from '@/foundation/texts/spoken';
import { ACCENT_700, OFF_WHITE_200 } from '@/foundation/theme/colors';
import { BUTTON_HEIGHT, SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

export function OptionSelect({ value, selected, onSelect, textColor }: OptionRowProps) {
  const { colors, colorMode } = useTheme();
  const highlight = colorMode === 'dark' ? colors.backgroundCardsColor : OFF_WHITE_200;
  const isSelected = selected.includes(value);
  return (
    <PressArea
      {...chosen(isSelected)}
      onPress={() => onSelect(value)}
      style={[styles.row, isSelected && { backgroundColor: highlight }]}
    >
      <Text style={[T71, styles.text, { color: textColor }]}>{value}</Text>
      {isSelected ? (
        <CustomIcon name="check-line-vesk" size={SECONDARY_ICON_SIZE_CURRENT} color={ACCENT_700} />
      ) : null}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: BUTTON_HEIGHT,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  text: { flex: 1 },
});
