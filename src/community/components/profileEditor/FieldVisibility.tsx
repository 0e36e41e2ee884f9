import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { editProfile } from '@/foundation/texts';
import { GREY_800, TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import { T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** Points. */
export const VISIBILITY_WIDTH = 60;

type Props = {
  /** What screen readers call the field. */
  label: string;
  visibility?: string;
  onChange: (visibility: string) => void;
};

/** Hides a field from others, or shows it to them. Lies at the upper right of the field. */
export function FieldVisibility({ label, visibility, onChange }: Props) {
  const { colors, colorMode } = useTheme();
  const isHidden = visibility === FIELD_VISIBILITY.private;
  const text = isHidden ? editProfile.show : editProfile.hide;
  const light = colorMode === 'dark' ? colors.mainTextColor : undefined;
  return (
    <PressArea
      aria-label={`${text} ${label}`}
      hitSlop={{ top: 14, bottom: 6, left: 10, right: 10 }}
      onPress={() => onChange(isHidden ? FIELD_VISIBILITY.public : FIELD_VISIBILITY.private)}
      style={styles.row}
    >
      <CustomIcon
        name={isHidden ? 'eye-off-line-vesk' : 'eye-line-vesk'}
        size={14}
        color={light ?? GREY_800}
      />
      <Text style={[T81, { color: light ?? TARVOMAIN_COLOR_CURRENT }]}>{text}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
});
