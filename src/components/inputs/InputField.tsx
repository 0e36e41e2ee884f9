/*
 * Puts a React Native text input into `FieldFrame`, with a button to clear it and a counter of its
 * characters. Typing and clearing both go out through `onChangeText`, and the caller has to hand
 * the new text back as `value`; with a `defaultValue` the input keeps its own text instead. Two
 * things are remembered here: the focus, for the border colour, and whether the text has outgrown
 * one line, for the counter.
 */
import { useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import { bareInput } from '@/components/inputs/bareInput';
import { ClearButton } from '@/components/inputs/ClearButton';
import { FieldFrame, type FieldFrameProps } from '@/components/inputs/FieldFrame';
import { InputCounter } from '@/components/inputs/InputCounter';
import * as palette from '@/foundation/theme/colors';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * `editable` is left out because `isDisabled` sets it. Names that both sides have belong to the
 * frame, so `style` is the frame's and `textInputStyle` the input's.
 */
export type InputFieldProps = Omit<TextInputProps, keyof FieldFrameProps | 'editable'> &
  FieldFrameProps & {
    isDisabled?: boolean;
    /** Beside the label or, without one, under a text of several lines. */
    showCounter?: boolean;
    hasBottomCounter?: boolean;
    showResetIcon?: boolean;
    deleteButtonColor?: string;
    inputTextColor?: string;
    /** Of a field of several lines. */
    minHeight?: number;
    textInputStyle?: StyleProp<TextStyle>;
  };

/** Points. A text input that is higher holds a second line. */
const ONE_LINE = 30;

/** The system's help is off unless a caller asks for it. */
const UNAIDED: TextInputProps = {
  autoCapitalize: 'none',
  autoComplete: 'off',
  autoCorrect: false,
  spellCheck: false,
  importantForAutofill: 'no',
  textContentType: 'none',
  blurOnSubmit: false,
};

/** The app's text field. It shows what it is given and tells of every change. */
export function InputField({
  value = '',
  defaultValue,
  onChangeText,
  onFocus,
  onBlur,
  placeholder = '',
  maxLength = 10000,
  multiline = false,
  minHeight = 92,
  isDisabled = false,
  showCounter = false,
  hasBottomCounter = false,
  showResetIcon = true,
  deleteButtonColor,
  inputTextColor,
  textInputStyle,
  // The frame's
  label,
  labelInset,
  isError,
  errorMessage,
  borderColor,
  inputBorder,
  width,
  style,
  inputStyle,
  onLayout,
  ref,
  ...input
}: InputFieldProps) {
  const { colors, colorMode } = useTheme();
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [hasGrown, setHasGrown] = useState(false);

  // Undefined outside dark mode, so that the `??` below falls through to the palette.
  const light = colorMode === 'dark' ? colors.mainTextColor : undefined;
  const color = inputTextColor ?? light ?? palette.TARVOMAIN_TEXT_COLOR_DEPRECATED;
  const iconColor = deleteButtonColor ?? light ?? palette.TARVOMAIN_COLOR_CURRENT;
  // An empty `defaultValue` counts as none, here and in the props of the input, which then takes
  // `value`.
  const shown = defaultValue || value;
  const counter = <InputCounter length={shown.length} maxLength={maxLength} />;
  // Without a label the frame doesn't draw `besideLabel`, so the counter moves below.
  // `hasBottomCounter` puts it there whatever the label, the height and `showCounter` say.
  const hasCounterBelow = hasBottomCounter || (showCounter && !label && !isDisabled && hasGrown);

  function clear() {
    // An input with a `defaultValue` holds its own text, which an empty text sent to the caller
    // wouldn't change, so it is emptied directly.
    if (defaultValue) field.current?.clear();
    onChangeText?.('');
  }

  // The order of the spreads matters: `UNAIDED` comes before the caller's `input`, which can turn
  // the help back on, while what follows `input` has the last word.
  return (
    <FieldFrame
      {...{ label, labelInset, isError, errorMessage, inputBorder }}
      {...{ width, style, inputStyle, onLayout, ref }}
      borderColor={isFocused ? color : borderColor}
      besideLabel={showCounter ? counter : null}
    >
      <View style={[styles.row, multiline && { ...styles.area, minHeight }]}>
        <TextInput
          aria-label={label || placeholder}
          {...UNAIDED}
          {...{ 'aria-invalid': isError }} // known to browsers only
          selectionColor={palette.GREY_500}
          placeholderTextColor={palette.GREY_500}
          {...input}
          {...(defaultValue ? { defaultValue } : { value })}
          {...{ onChangeText, placeholder, maxLength, multiline }}
          ref={field}
          allowFontScaling={false}
          editable={!isDisabled}
          onFocus={(event) => {
            // Gives the border the colour of the text. In `FieldFrame` the colour of an error
            // still goes before it.
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          onLayout={({ nativeEvent }) => setHasGrown(nativeEvent.layout.height > ONE_LINE)}
          style={[
            T71,
            bareInput,
            multiline && styles.areaInput,
            textInputStyle,
            { color: isDisabled ? palette.GREY_500 : color },
          ]}
        />
        {shown && showResetIcon && !isDisabled ? (
          <ClearButton color={iconColor} onPress={clear} />
        ) : null}
      </View>
      {hasCounterBelow ? <View style={styles.counter}>{counter}</View> : null}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 42, paddingHorizontal: 12 },
  area: { height: 'auto', alignItems: 'flex-start', paddingVertical: 11 },
  /** Grows with its text in browsers too. */
  areaInput: { textAlignVertical: 'top', fieldSizing: 'content' } as TextStyle,
  counter: { alignSelf: 'flex-end', marginRight: 12, marginBottom: 6 },
});
