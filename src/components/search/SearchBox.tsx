import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { bareInput } from '@/components/inputs/bareInput';
import { ClearButton } from '@/components/inputs/ClearButton';
import { useTimeout } from '@/foundation/hooks/useTimeout';
import { community } from '@/foundation/texts';
import { GREY_500, OFF_WHITE_600, TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import { withOpacity } from '@/foundation/theme/colorTools';
import { INPUT_BORDER_CURRENT, SEARCH_BOX_HEIGHT } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { validateString } from '@/foundation/utilities/validateString';

type Props = {
  searchTerm?: string;
  updateSearchTerm?: (term: string) => void;
  backgroundColor?: string;
  borderColor?: string;
  /** Of the placeholder and the clear button. */
  textColor?: string;
  titleColor?: string;
  /** Of the cursor. */
  mainColor?: string;
  searchActive?: boolean;
  toggleSearch?: () => void;
  /** The box is there before anybody searches: to enter it is to begin. */
  oneliner?: boolean;
};

/** Milliseconds that the box has to open before the keyboard comes. */
const OPENING = 350;

export function SearchBox({
  searchTerm = '',
  updateSearchTerm,
  backgroundColor = TARVOMAIN_COLOR_CURRENT,
  borderColor = OFF_WHITE_600,
  textColor = GREY_500,
  titleColor = textColor,
  mainColor,
  searchActive = false,
  toggleSearch,
  oneliner = false,
}: Props) {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  useTimeout(() => input.current?.focus(), OPENING, true);

  return (
    <View
      style={[styles.box, { backgroundColor, borderColor: isFocused ? titleColor : borderColor }]}
    >
      <TextInput
        ref={input}
        role="searchbox"
        aria-label={community.searchPlaceholder}
        allowFontScaling={false}
        value={searchTerm}
        onChangeText={updateSearchTerm}
        onBlur={() => setIsFocused(false)}
        onFocus={() => {
          setIsFocused(true);
          if (oneliner && !searchActive) toggleSearch?.();
        }}
        placeholder={community.searchPlaceholder}
        placeholderTextColor={withOpacity(textColor, 0.6)}
        selectionColor={mainColor}
        autoCorrect
        spellCheck
        underlineColorAndroid="transparent"
        returnKeyType="search"
        enablesReturnKeyAutomatically
        style={[T61, bareInput, styles.input, { color: titleColor }]}
      />
      {validateString(searchTerm) ? (
        <ClearButton color={textColor} onPress={() => updateSearchTerm?.('')} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...INPUT_BORDER_CURRENT,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: SEARCH_BOX_HEIGHT,
    marginVertical: 8,
    paddingHorizontal: 8,
  },
  input: { lineHeight: 1.15 * 16 },
});
