import { StyleSheet, View } from 'react-native';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { OFF_WHITE_200 } from '@/foundation/theme/colors';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props<Value extends string> = {
  title?: string;
  options?: { value: Value; label: string }[];
  selectedValue?: Value;
  onValueChange: (value: Value) => void;
  /** After each choice, for closing the sheet. */
  onSelect?: () => void;
};

/** What the bottom sheet of a list shows to choose its order. */
export function SortingOptions<Value extends string>({
  title = '',
  options = [],
  selectedValue,
  onValueChange,
  onSelect,
}: Props<Value>) {
  const { colors, colorMode } = useTheme();
  const lineColor = colorMode === 'dark' ? colors.backgroundSkinColor : OFF_WHITE_200;
  const { SCREEN_WIDTH } = useOrientationChange();
  return (
    <View style={{ width: SCREEN_WIDTH, backgroundColor: colors.backgroundCardsColor }}>
      <View style={styles.title}>
        <Text role="heading" style={[T60, { color: colors.mainTitleColor }]}>
          {title}
        </Text>
      </View>
      {options.map(({ value, label }, index) => (
        <MenuLinkItem
          key={value}
          label={label}
          selected={value === selectedValue}
          hasSeparator={index < options.length - 1}
          style={styles.row}
          separatorStyle={{ backgroundColor: lineColor }}
          onPress={() => {
            onValueChange(value);
            onSelect?.();
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  row: { height: 56 },
});
