/*
 * Lets the person put together an agenda filter and applies it in one go. The sections come from
 * the store, but the choices are made on the copy that useFilterCopy holds, and each control
 * reports its change through updateAgendaFilterState. Only showResults sends the finished copy
 * off, together with the event's id, and then closes the screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocationTagsVesk } from '@/agenda/components/filter/LocationTagsVesk';
import { TimeFilter } from '@/agenda/components/filter/TimeFilter';
import { useFilterCopy } from '@/agenda/components/filter/useFilterCopy';
import { getAgendaFiltersData, isEmptyFilter } from '@/agenda/filterSelectors';
import { filterAgenda } from '@/agenda/services/filter';
import type { FilterOffer } from '@/agenda/types';
import { FiltersPage } from '@/components/filters/FiltersPage';
import { Spinner } from '@/components/loaders/Spinner';
import { FilterTags } from '@/components/tags/FilterTags';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

/** Narrows the agenda by time, tags and places. */
export function FiltersAgendaVesk({ navigation }: OfScreen) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const sections = useStoreSelector(getAgendaFiltersData);
  const isLoading = useStoreSelector((state) => state.agendaFilter.isFirstLoad);
  const { filter, updateAgendaFilterState } = useFilterCopy();
  // True while the time control is held; the page then stops scrolling, so that a drag on the
  // control does not move the page as well.
  const [isTimeHeld, setIsTimeHeld] = useState(false);

  // Picks the control by the offer's kind. The time and the tags get just their own part of the
  // filter, while the locations get all of it, as they deal with both locations and sublocations.
  function renderOffer(offer: FilterOffer) {
    switch (offer.kind) {
      case 'time':
        return (
          <TimeFilter
            time={filter.time}
            onChange={(value) => updateAgendaFilterState({ type: 'time', value })}
            onHold={setIsTimeHeld}
          />
        );
      case 'tags':
        // The type is fixed here, and the control's change supplies the rest of what the filter
        // copy needs.
        return (
          <FilterTags
            showTitle={false}
            tags={offer.tags}
            currentFilter={filter.filters}
            toggleFilterTag={(change) => updateAgendaFilterState({ type: 'filters', ...change })}
          />
        );
      case 'locations':
        return (
          <LocationTagsVesk
            locations={offer.locations}
            currentFilter={filter}
            updateAgendaFilterState={updateAgendaFilterState}
          />
        );
    }
  }

  // Both steps sit inside the validator's callback, so the screen never closes without the filter
  // having been dispatched. Going back does not wait for the answer.
  function showResults() {
    networkValidator(() => {
      dispatch(filterAgenda({ eventId, ...filter }));
      navigation.goBack();
    });
  }

  // This early return has to stay below all the hooks, which must run in the same order on every
  // render.
  if (isLoading)
    return <Spinner loaderSize={{ width: 40, height: 40 }} containerStyle={styles.busy} />;
  // The button is disabled for an empty filter, that is, a time of [0, 1439] and no tags or
  // places.
  return (
    <FiltersPage
      sections={sections}
      renderItem={({ item }) => <View style={styles.section}>{renderOffer(item)}</View>}
      scrollEnabled={!isTimeHeld}
      disabled={isEmptyFilter(filter)}
      performFiltering={showResults}
    />
  );
}

const styles = StyleSheet.create({
  busy: { flex: 1, alignSelf: 'center' },
  section: { marginBottom: 16, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
