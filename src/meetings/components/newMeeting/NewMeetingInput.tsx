/*
 * Wraps a text input in the form's row, with an optional clear button and the bar above the
 * keyboard. The parent controls the value, and other TextInput props pass straight through. The
 * name ties the input to its own keyboard bar.
 */
import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { bareInput } from '@/components/inputs/bareInput';
import { ClearButton } from '@/components/inputs/ClearButton';
import { GREY_500, GREY_700, OFF_WHITE_400 } from '@/foundation/theme/colors';
import {
  ICON_SIZE_CURRENT,
  ICON_SMALL_SIZE_CURRENT,
  NEW_MEETING_INPUT_HEIGHT,
} from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { FieldRow } from '@/meetings/components/newMeeting/FieldRow';
import { KeyboardMenu } from '@/meetings/components/newMeeting/KeyboardMenu';

/**
 * TextInput's optional value is taken out and declared again as required, so the input is always
 * controlled.
 */
type Props = Omit<TextInputProps, 'value'> & {
  /** Tells the form's fields apart. */
  name: string;
  iconName: GlyphName;
  value: string;
  /**
   * Without this callback there is no clear button. With it, the button shows while the value
   * isn't empty.
   */
  onClear?: () => void;
  ref?: Ref<TextInput>;
};

/** A text field of the form for a new meeting. */
export function NewMeetingInput({ name, iconName, value, onClear, style, ref, ...input }: Props) {
  const { mainTitleColor, mainColor } = useTheme().colors;
  // The order of props matters: those spread from input come after the defaults, so a caller can
  // replace the placeholder's colour, for instance. The style is taken out beforehand and merged
  // last. The name serves as both inputAccessoryViewID and the bar's id, so two mounted inputs
  // must not share one.
  return (
    <FieldRow iconName={iconName}>
      <TextInput
        ref={ref}
        aria-label={input.placeholder}
        allowFontScaling={false}
        placeholderTextColor={GREY_500}
        selectionColor={mainColor}
        inputAccessoryViewID={name}
        value={value}
        {...input}
        style={[T61, bareInput, styles.input, { color: mainTitleColor }, style]}
      />
      {onClear && value ? (
        <ClearButton
          color={GREY_700}
          backgroundColor={OFF_WHITE_400}
          size={ICON_SMALL_SIZE_CURRENT}
          pressedBackgroundOffset={(ICON_SIZE_CURRENT - ICON_SMALL_SIZE_CURRENT) / 2}
          marginRight={4}
          onPress={onClear}
        />
      ) : null}
      <KeyboardMenu id={name} />
    </FieldRow>
  );
}

const styles = StyleSheet.create({ input: { minHeight: NEW_MEETING_INPUT_HEIGHT } });
