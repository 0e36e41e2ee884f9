import { useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { setQueryArgs } from '@/community/actions';
import { HeaderFiltersList } from '@/community/components/matchmaking/HeaderFiltersList';
import { useFoldingHeader } from '@/community/components/matchmaking/useFoldingHeader';
import type { QueryArgs } from '@/community/types';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { SearchBox } from '@/components/search/SearchBox';
import { TextButton } from '@/components/search/TextButton';
import { useDebounce } from '@/foundation/hooks/useDebounce';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { matchmakingCommunity } from '@/foundation/texts';
import { OFF_WHITE_100, OFF_WHITE_600 } from '@/foundation/theme/colors';
import { deriveInputBgColor } from '@/foundation/theme/colorTools';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { keepsFocus } from '@/platform/keepsFocus';

type Props = {
  /** The text field begins with their text, and goes its own way from there. */
  initialQueryArgs: QueryArgs;
  onSortPress: () => void;
  isFetching: boolean;
};

/** The search, the order and the filters of the matchmaking community. */
export function MatchmakingSearchHeader({ initialQueryArgs, onSortPress, isFetching }: Props) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const { colors, colorMode } = useTheme();
  const [text, setText] = useState(initialQueryArgs.query);
  const [isFocused, setIsFocused] = useState(false);
  const belowHeader = useFoldingHeader(isFocused);
  const search = useDebounce(() => dispatch(setQueryArgs({ query: text })));

  function change(next: string) {
    setText(next);
    search();
  }

  return (
    <Animated.View style={[belowHeader, { backgroundColor: colors.backgroundSkinColor }]}>
      <View style={styles.bar}>
        <SearchBox
          waitsForPress
          hasGlyph
          selectTextOnFocus
          searchTerm={text}
          updateSearchTerm={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          placeholder={matchmakingCommunity.searchPlaceholder}
          textColor={colors.mainTextColor}
          titleColor={colors.mainTitleColor}
          mainColor={colors.mainColor}
          borderColor={colorMode === 'dark' ? OFF_WHITE_100 : OFF_WHITE_600}
          backgroundColor={deriveInputBgColor({
            colorMode,
            backgroundColor: colors.backgroundCardsColor,
          })}
        />
        {isFocused ? (
          <View {...keepsFocus} style={styles.cancel}>
            <TextButton
              text={matchmakingCommunity.cancelSearch}
              style={{ color: colors.mainTextColor }}
              onPress={() => {
                Keyboard.dismiss();
                change('');
              }}
            />
          </View>
        ) : (
          <>
            <TertiaryButtonVesk
              name="arrow-up-down-line"
              aria-label={matchmakingCommunity.sortBy}
              disabled={isFetching}
              marginRight={0}
              onPress={onSortPress}
            />
            <TertiaryButtonVesk
              name="filter-3-line-vesk"
              hasFilters={initialQueryArgs.filters.length > 0}
              disabled={isFetching}
              marginRight={0}
              onPress={() => navigation.navigate('FilterMatchmakingCommunity')}
            />
          </>
        )}
      </View>
      <HeaderFiltersList isFetching={isFetching} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  cancel: { marginLeft: 16 },
});
