import { useRef } from 'react';
import { StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { offColor } from '@/components/buttons/pressedBackground';
import { bareInput } from '@/components/inputs/bareInput';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { inbox } from '@/foundation/texts';
import { glyphButtonName } from '@/foundation/texts/spoken';
import { GREY_500, TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import { deriveInputBgColor } from '@/foundation/theme/colorTools';
import {
  BUTTON_HEIGHT,
  BUTTON_TOUCH_AREA_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { keepsFocus } from '@/platform/keepsFocus';

type Props = {
  value?: string;
  onChange: (text: string) => void;
  sendMessage: () => void;
  buttonColor?: string;
};

/** Where somebody writes the next message of a conversation. */
export function MessageBar({
  value = '',
  onChange,
  sendMessage,
  buttonColor = TARVOMAIN_COLOR_CURRENT,
}: Props) {
  const { colors, colorMode } = useTheme();
  const line = offColor(colorMode);
  const field = useRef<TextInput>(null);
  const send = () => {
    sendMessage();
    field.current?.focus(); // the button is off now, and would lose a keyboard's place
  };
  return (
    <View style={[styles.bar, { borderTopColor: line }]}>
      <View
        style={[
          styles.field,
          {
            borderColor: line,
            backgroundColor: deriveInputBgColor({
              colorMode,
              backgroundColor: colors.backgroundSkinColor,
            }),
          },
        ]}
      >
        <TextInput
          ref={field}
          multiline
          autoCorrect
          spellCheck
          allowFontScaling={false}
          aria-label={inbox.placeholder}
          placeholder={inbox.placeholder}
          placeholderTextColor={GREY_500}
          selectionColor={GREY_500}
          value={value}
          onChangeText={onChange}
          style={[T71, styles.input, { color: colors.mainTextColor }]}
        />
      </View>
      <PressArea
        {...keepsFocus}
        aria-label={glyphButtonName('send-plane-line')}
        disabled={value === ''}
        hitSlop={BUTTON_TOUCH_AREA_CURRENT}
        onPress={send}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: pressed || value === '' ? line : buttonColor },
        ]}
      >
        <CustomIcon
          name="send-plane-line"
          size={ICON_SIZE_CURRENT}
          color={colors.buttonTextColor}
        />
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  /** Round at both ends around one line, and still a bubble around several. */
  field: {
    flex: 1,
    flexDirection: 'row',
    minHeight: 42,
    borderRadius: 24,
    borderWidth: 1,
    paddingHorizontal: 16,
  },
  /** Grows with its text, in browsers too, up to six lines. */
  input: {
    ...bareInput,
    lineHeight: 20,
    minHeight: 40,
    maxHeight: 140,
    paddingVertical: 10,
    fieldSizing: 'content',
  } as TextStyle,
  button: {
    width: BUTTON_HEIGHT,
    height: BUTTON_HEIGHT,
    borderRadius: BUTTON_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
