/*
 * Draws a pressable row that shows the picked value, or a grey placeholder while there is none. It
 * opens nothing itself: a press calls onToggle, and the parent draws the options and passes back
 * isExpanded.
 */
import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { GREY_500 } from '@/foundation/theme/colors';
import { T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { FieldRow } from '@/meetings/components/newMeeting/FieldRow';

type Props = {
  iconName: GlyphName;
  value?: string;
  placeholder: string;
  isExpanded: boolean;
  onToggle: () => void;
  ref?: Ref<View>;
};

/** A field that shows what was picked below it. */
export function PickerField({ iconName, value, placeholder, isExpanded, onToggle, ref }: Props) {
  const { mainTitleColor } = useTheme().colors;
  // The label names the field as well as its value, as in "Place: Lobby", because the placeholder
  // is no longer on screen once something is picked.
  return (
    <FieldRow iconName={iconName}>
      <PressArea
        ref={ref}
        aria-label={value ? `${placeholder}: ${value}` : placeholder}
        aria-expanded={isExpanded}
        onPress={onToggle}
        style={styles.button}
      >
        <Text numberOfLines={2} style={[T61, { color: value ? mainTitleColor : GREY_500 }]}>
          {value ?? placeholder}
        </Text>
      </PressArea>
    </FieldRow>
  );
}

/**
 * The margin of -8 and the padding of 8 cancel out, so the text stays in line with the other
 * fields while the pressable area reaches 8 further on both sides.
 */
const styles = StyleSheet.create({
  /** The ring of the keyboard stands off the words. */
  button: {
    flex: 1,
    justifyContent: 'center',
    marginHorizontal: -8,
    paddingHorizontal: 8,
    outlineOffset: -2,
  },
});
