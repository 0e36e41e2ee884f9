import { StyleSheet, View } from 'react-native';
import { SpeakersSearchResultsVesk } from '@/agenda/components/list/SpeakersSearchResultsVesk';
import { ChosenFilters } from '@/agenda/embeds/ChosenFilters';
import { getActiveFiltersAsFlatList } from '@/agenda/filterSelectors';
import { removeFilter } from '@/agenda/services/filter';
import { getSpeakersAfterSearchAgenda } from '@/agenda/speakerSelectors';
import type { Speaker } from '@/agenda/types';
import { Spinner } from '@/components/loaders/Spinner';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

type Props = { isEmpty: boolean; onPressSpeaker: (speaker: Speaker) => void };

/** Above the sessions: what they are filtered by, and the speakers that a search finds. */
export function ListHeader({ isEmpty, onPressSpeaker }: Props) {
  const dispatch = useStoreDispatch();
  const chips = useStoreSelector(getActiveFiltersAsFlatList);
  const speakers = useStoreSelector(getSpeakersAfterSearchAgenda);
  const isAsking = useStoreSelector((state) => state.agenda.isFiltering);
  const isNarrowed = chips.length > 0 || speakers.length > 0;
  return (
    <View style={styles.header}>
      {chips.length > 0 ? (
        <ChosenFilters activeFilters={chips} clearFilter={(chip) => dispatch(removeFilter(chip))} />
      ) : null}
      {speakers.length > 0 ? (
        <SpeakersSearchResultsVesk speakers={speakers} onPressSpeaker={onPressSpeaker} />
      ) : null}
      {isAsking && isNarrowed && !isEmpty ? <Spinner containerStyle={styles.busy} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, paddingTop: 4, paddingBottom: 4 },
  busy: { alignSelf: 'center', height: 50 },
});
