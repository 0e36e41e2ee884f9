import { StyleSheet, View } from 'react-native';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { chosen } from '@/foundation/texts/spoken';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props<Type extends string | number> = {
  tabs: { type: Type; name: string }[];
  selectedType: Type;
  onTabPressed: (type: Type) => void;
};

/** Chooses between a few lists of the same kind. */
export function TabSelectorVesk<Type extends string | number>({
  tabs,
  selectedType,
  onTabPressed,
}: Props<Type>) {
  const { colors } = useTheme();
  const isNarrow = useOrientationChange().SCREEN_WIDTH < 120 * tabs.length;
  return (
    <View style={[styles.row, isNarrow && { gap: 4 }]}>
      {tabs.map(({ type, name }) => {
        const isChosen = type === selectedType;
        return (
          <VeskSecondaryButton
            key={type}
            {...chosen(isChosen)}
            text={name}
            onPress={() => onTabPressed(type)}
            textColor={isChosen ? colors.buttonTextColor : colors.mainTextColor}
            pressedDarken={isChosen}
            style={[
              styles.button,
              isNarrow && styles.narrow,
              isChosen
                ? { borderColor: colors.mainColor, backgroundColor: colors.mainColor }
                : { borderColor: colors.mainTextColor, backgroundColor: 'transparent' },
            ]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  button: { flexShrink: 1, borderWidth: 1 },
  narrow: { paddingHorizontal: 4 },
});
