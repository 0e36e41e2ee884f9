/*
 * Lists the tags of one kind of partner and lets the person switch them on and off. Each tap is
 * dispatched to the store at once, and the list below reads the same selection. The page's button
 * therefore has nothing left to apply and only goes back.
 */
import { StyleSheet, View } from 'react-native';
import { FiltersPage } from '@/components/filters/FiltersPage';
import { FilterTags } from '@/components/tags/FilterTags';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { partnerKinds } from '@/partners/kinds';
import { partnerSelectors } from '@/partners/selectors';
import type { PartnerType } from '@/partners/types';

/** Narrows a list of partners by their tags, while it still lies below. */
export function FiltersPartners({ contentType }: { contentType: PartnerType }) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  // The action and both selectors have to be picked by the same `contentType`, or taps would
  // change one list while the page shows the other.
  const { toggleFilterTag } = partnerKinds[contentType];
  const sections = useStoreSelector(partnerSelectors[contentType].getFilters);
  // `filters` marks the chosen tags, and `ids` tells whether there are any. The button is disabled
  // without a chosen tag, and also when the chosen ones leave 0 results.
  const { selectedTags, numberOfResults } = useStoreSelector(partnerSelectors[contentType].getList);
  return (
    <FiltersPage
      sections={sections}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => (
        <View style={styles.tags}>
          <FilterTags
            showTitle={false}
            tags={item.tags}
            currentFilter={selectedTags.filters}
            toggleFilterTag={({ value }) => dispatch(toggleFilterTag({ value }))}
          />
        </View>
      )}
      numberOfResults={numberOfResults}
      disabled={numberOfResults === 0 || selectedTags.ids.length === 0}
      performFiltering={navigation.goBack}
    />
  );
}

const styles = StyleSheet.create({
  tags: { marginBottom: 16, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
