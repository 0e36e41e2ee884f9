/*
 * Shows a session's tags, with those in the agenda's current filter passed along to be marked. A
 * press goes through networkValidator, then ends a running search, applies the changed filter and
 * leaves for the agenda. Without tags nothing is drawn.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { toggleAgendaSearch } from '@/agenda/actions';
import { getCurrentFilter } from '@/agenda/filterSelectors';
import { filterAgenda } from '@/agenda/services/filter';
import { getAllSessionFilterTags } from '@/agenda/sessionSelectors';
import type { DecoratedSession } from '@/agenda/types';
import type { Tag } from '@/api/records/agenda';
import { FilterTags } from '@/components/tags/FilterTags';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { openTab } from '@/foundation/navigation/openTab';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';

type Props = { session: DecoratedSession; isFromAgenda: boolean };

/** What a session is about. A press on a tag leads to the agenda, narrowed by it. */
export const SessionTagsVesk = memo(({ session, isFromAgenda }: Props) => {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const tags = useStoreSelector((state) => getAllSessionFilterTags(state, session));
  const filter = useStoreSelector(getCurrentFilter);
  const isSearching = useStoreSelector((state) => state.agendaFilter.searchAgendaActive);
  const { event, agendaPageData, currentMoreTabRoute } = useStoreSelector(
    (state) => state.eventData,
  );
  if (tags.length === 0) return null;

  function toggle({ value, isAdd }: { value: Tag; isAdd: boolean }) {
    // The action toggles, so it may be sent just while a search is active; otherwise it would
    // start one.
    if (isSearching) dispatch(toggleAgendaSearch()); // what led here would hide the others
    // The tag is taken out by id first and put at the end if it is added, so it can't be in the
    // filter twice. From 4 and 9, adding 9 gives 4 and 9, and removing it gives 4.
    const others = filter.filters.filter(({ id }) => id !== value.id);
    dispatch(
      filterAgenda({ ...filter, eventId: event.id, filters: isAdd ? [...others, value] : others }),
    );
    // Somebody who came from the agenda finds it one step back. Others get its tab, but without an
    // index, or with 0, they go back as well.
    if (isFromAgenda || !agendaPageData.index) navigation.goBack();
    else openTab(navigation, agendaPageData, currentMoreTabRoute);
  }
  // The whole of toggle is passed as a callback, so neither the filter nor the screen changes
  // before networkValidator runs it.
  return (
    <View style={styles.section}>
      <FilterTags
        tags={tags}
        currentFilter={filter.filters}
        toggleFilterTag={(change) => networkValidator(() => toggle(change))}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  section: {
    marginVertical: VERTICAL_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});
