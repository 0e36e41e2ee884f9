/*
 * Draws a search field whose text belongs to the owner: typing and clearing both go out through
 * `updateSearchTerm` and come back as `searchTerm`. The box itself remembers only whether it has
 * the focus, which colours its border. With `oneliner`, entering the field also tells the owner
 * that a search has begun.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { bareInput } from '@/components/inputs/bareInput';
import { ClearButton } from '@/components/inputs/ClearButton';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { community } from '@/foundation/texts';
import { GREY_500, OFF_WHITE_600, TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import {
  INPUT_BORDER_CURRENT,
  SEARCH_BOX_HEIGHT,
  SECONDARY_ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { validateString } from '@/foundation/utilities/validateString';

type Props = Pick<TextInputProps, 'placeholder' | 'selectTextOnFocus' | 'onFocus' | 'onBlur'> & {
  /**
   * The field is controlled, so typed text stays only if the owner hands it back here.
   */
  searchTerm?: string;
  updateSearchTerm?: (term: string) => void;
  backgroundColor?: string;
  borderColor?: string;
  /** Of the placeholder and the clear button. */
  textColor?: string;
  /**
   * Of the typed text, and of the border while the field has the focus.
   */
  titleColor?: string;
  /** Of the cursor. */
  mainColor?: string;
  /**
   * Held by the owner; the box reads it to decide whether entering should call `toggleSearch`.
   */
  searchActive?: boolean;
  toggleSearch?: () => void;
  /** The box is there before anybody searches: to enter it is to begin. */
  oneliner?: boolean;
  /** Otherwise the box takes the focus at once: somebody may type already. */
  waitsForPress?: boolean;
  hasGlyph?: boolean;
};

/**
 * `titleColor` falls back to `textColor`, so it has to come after it in the list. The placeholder
 * also serves as the field's accessible name.
 */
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
  waitsForPress = false,
  hasGlyph = false,
  placeholder = community.searchPlaceholder,
  selectTextOnFocus,
  onFocus,
  onBlur,
}: Props) {
  const [isFocused, setIsFocused] = useState(false);

  return (
    <View
      style={[styles.box, { backgroundColor, borderColor: isFocused ? titleColor : borderColor }]}
    >
      {hasGlyph ? (
        <CustomIcon name="search-line-vesk" size={SECONDARY_ICON_SIZE_CURRENT} color={textColor} />
      ) : null}
      <TextInput
        autoFocus={!waitsForPress}
        role="searchbox"
        aria-label={placeholder}
        allowFontScaling={false}
        value={searchTerm}
        onChangeText={updateSearchTerm}
        selectTextOnFocus={selectTextOnFocus}
        onBlur={(event) => {
          // Leaving the field changes the border and informs the owner, but doesn't end the
          // search.
          setIsFocused(false);
          onBlur?.(event);
        }}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
          // `toggleSearch` is a switch, so it is called only while no search is active; entering
          // the field a second time would otherwise turn the search off. Without `waitsForPress`
          // the field takes the focus as it mounts, and a `oneliner` then begins its search right
          // away.
          if (oneliner && !searchActive) toggleSearch?.();
        }}
        placeholder={placeholder}
        placeholderTextColor={textColor}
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

/**
 * The line height is 1.15 times 16, which makes 18.4 points.
 */
const styles = StyleSheet.create({
  box: {
    ...INPUT_BORDER_CURRENT,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: SEARCH_BOX_HEIGHT,
    marginVertical: 8,
    paddingHorizontal: 8,
  },
  input: { lineHeight: 1.15 * 16 },
});
