/*
 * Shows the speakers that pass the current search as a two-column grid below a search header. The
 * selector's flat list is cut into rows, and the recycling list draws one row per item, so its
 * keys, sizes and emptiness are about rows and not about speakers. The search term, the search
 * mode and the refreshing flag live in the store: the header dispatches changes and the screen
 * renders again from the selectors. Pulling down and the retry of the empty list share one refresh
 * function.
 */
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toggleSpeakersSearch, updateSearchTerm } from '@/agenda/actions';
import { NoSpeakersVesk } from '@/agenda/components/speakers/NoSpeakersVesk';
import { SpeakerListItemVerticalVesk } from '@/agenda/components/speakers/SpeakerListItemVerticalVesk';
import { useSpeakersUpdates } from '@/agenda/components/speakers/useSpeakersUpdates';
import { getSpeakersAfterSearchFilter } from '@/agenda/speakerSelectors';
import type { Speaker } from '@/agenda/types';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { SearchHeader } from '@/components/search/SearchHeader';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT as MARGIN } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { Box } from '@/platform/listElements';
import { RecyclingList } from '@/platform/recyclingList';
import type { RecyclingListHandle } from '@/platform/recyclingList/types';

const COLUMNS = 2;

type Row = Speaker[];

/**
 * Five speakers give Math.ceil(5 / 2) = 3 rows, and the last holds one speaker because slice stops
 * at the end of the array. No speakers give no rows at all, not an empty one.
 */
const inRows = (speakers: Speaker[]): Row[] =>
  Array.from({ length: Math.ceil(speakers.length / COLUMNS) }, (_, row) =>
    speakers.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );
/**
 * Reads the first speaker without a check, which holds because inRows makes no empty rows.
 */
const keyOf = ([first]: Row) => String(first.id);

/** The event's speakers, in the organiser's order. */
export function SpeakersVesk() {
  const { backgroundSkinColor } = useTheme().colors;
  const navigation = useAppNavigation();
  const dispatch = useStoreDispatch();
  const speakers = useStoreSelector(getSpeakersAfterSearchFilter);
  const searchTerm = useStoreSelector((state) => state.speaker.searchTerm);
  const isSearching = useStoreSelector((state) => state.speaker.searchSpeakersActive);
  const isRefreshing = useStoreSelector((state) => state.speaker.isRefreshing);
  const refresh = useSpeakersUpdates();
  // Keeps the same array while the selected speakers are the same, so that an unrelated render
  // doesn't hand the list new data.
  const rows = useMemo(() => inRows(speakers), [speakers]);
  // Two columns need three margins: left, between and right. If the screen were 390 wide and the
  // margin 16, an item would get (390 - 48) / 2 = 171.
  const width = (useOrientationChange().SCREEN_WIDTH - (COLUMNS + 1) * MARGIN) / COLUMNS;

  // Null until the list is mounted, hence the optional call in the effect.
  const list = useRef<RecyclingListHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each search begins at the top
  useEffect(() => list.current?.scrollToTop(), [searchTerm]);

  // Depends on width, so a rotation makes a new function and the rows are drawn at the new size.
  const renderItem = useCallback(
    ({ item }: { item: Row }) => (
      <Box look={styles.row}>
        {item.map((speaker) => (
          <SpeakerListItemVerticalVesk
            key={speaker.id}
            speaker={speaker}
            width={width}
            onPress={({ id }) => navigation.navigate('SingleSpeaker', { speakerId: id })}
          />
        ))}
      </Box>
    ),
    [navigation, width],
  );

  // With a term set, isHeaderShown stays true even when nothing matches, so that the term can
  // still be changed or cleared. It is false only without rows and without a term.
  return (
    <View style={[styles.page, { backgroundColor: backgroundSkinColor }]}>
      <SearchHeader
        searchTerm={searchTerm}
        updateSearchTerm={(term) => dispatch(updateSearchTerm(term))}
        searchActive={isSearching}
        toggleSearch={() => dispatch(toggleSpeakersSearch())}
        isHeaderShown={rows.length > 0 || searchTerm !== ''}
        style={styles.search}
      />
      <RecyclingList
        ref={list}
        data={rows}
        renderItem={renderItem}
        keyExtractor={keyOf}
        estimatedItemSize={width + 100}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
        ListEmptyComponent={<NoSpeakersVesk isSearch={searchTerm !== ''} onRetry={refresh} />}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

/**
 * The row's two outer margins and the gap between its items are the three margins that width
 * leaves room for, so the two must change together.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { width: '100%', paddingHorizontal: MARGIN },
  content: { flexGrow: 1, paddingBottom: 72 },
  row: { flexDirection: 'row', gap: MARGIN, marginBottom: 24, marginHorizontal: MARGIN },
});
