import { useRef, useState } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import { SpeakersSearchResultsVesk } from '@/agenda/components/list/SpeakersSearchResultsVesk';
import { ChosenFilters } from '@/agenda/embeds/ChosenFilters';
import { getActiveFiltersAsFlatList } from '@/agenda/filterSelectors';
import { removeFilter } from '@/agenda/services/filter';
import { getSpeakersAfterSearchAgenda } from '@/agenda/speakerSelectors';
import type { FilterChip, Speaker } from '@/agenda/types';
import { CollapsableContainer } from '@/components/screen/CollapsableContainer';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Milliseconds. */
const FOLDING = 350;

type Props = {
  /** How far the two blocks are open. The list, and this with it, is drawn anew for each filter and search. */
  folds: Record<'chips' | 'speakers', Animated.Value>;
  onPressSpeaker: (speaker: Speaker) => void;
};

/** A list, and what it held last while that folds away. */
function useLastFilled<Item>(items: Item[]) {
  const last = useRef(items);
  if (items.length > 0) last.current = items;
  return last.current;
}

/** Above the sessions: what they are filtered by, and the speakers that a search finds. */
export function ListHeader({ folds, onPressSpeaker }: Props) {
  const dispatch = useStoreDispatch();
  const chips = useStoreSelector(getActiveFiltersAsFlatList);
  const speakers = useStoreSelector(getSpeakersAfterSearchAgenda);

  const [isLeaving, setIsLeaving] = useState(false);
  function clearFilter(chip: FilterChip) {
    if (chips.length > 1) return dispatch(removeFilter(chip));
    // The list changes once the only one has folded away: also when another day was chosen meanwhile.
    setIsLeaving(true);
    setTimeout(() => {
      dispatch(removeFilter(chip));
      setIsLeaving(false);
    }, FOLDING);
  }

  const block = { duration: FOLDING, fades: true };
  return (
    <View style={styles.header}>
      <CollapsableContainer
        {...block}
        height={folds.chips}
        isExpanded={chips.length > 0 && !isLeaving}
        style={styles.block}
      >
        <ChosenFilters activeFilters={useLastFilled(chips)} clearFilter={clearFilter} />
      </CollapsableContainer>
      <CollapsableContainer {...block} height={folds.speakers} isExpanded={speakers.length > 0}>
        <SpeakersSearchResultsVesk
          speakers={useLastFilled(speakers)}
          onPressSpeaker={onPressSpeaker}
        />
      </CollapsableContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 4, paddingBottom: 4 },
  block: { paddingBottom: 8 },
});
