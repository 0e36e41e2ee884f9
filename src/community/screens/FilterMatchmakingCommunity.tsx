import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { setQueryArgs } from '@/community/actions';
import { useInterests } from '@/community/components/matchmaking/useInterests';
import { queryArgsSelector } from '@/community/matchmakingSelectors';
import { useSearchPeopleInfiniteQuery } from '@/community/services/matchmakingPeopleService';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { toggleValue } from '@/components/form/toggleValue';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { FilterTags } from '@/components/tags/FilterTags';
import { TitleVesk } from '@/components/text/TitleVesk';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useDebounce } from '@/foundation/hooks/useDebounce';
import { useBeforeClosing, useScreenNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, matchmaking } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { safeStringify } from '@/foundation/utilities/json';

/** The choice, which narrows the list below as it is made. Whoever goes back without `keep` undoes it. */
function useChosenInterests() {
  const dispatch = useStoreDispatch();
  const { filters } = useStoreSelector(queryArgsSelector);
  const [onOpening] = useState(filters);
  const [chosen, setChosen] = useState(filters);
  const isKept = useRef(false);
  const apply = () => dispatch(setQueryArgs({ filters: chosen }));
  const applySoon = useDebounce(apply);

  useBeforeClosing(() => {
    if (!isKept.current) dispatch(setQueryArgs({ filters: onOpening }));
  });

  // "Clear All" in the header empties the list in the store.
  useEffect(() => {
    if (filters.length === 0) setChosen(filters);
  }, [filters]);

  function toggle(interest: string) {
    setChosen(toggleValue(chosen, interest));
    applySoon();
  }
  function keep() {
    isKept.current = true;
    apply();
  }
  return { chosen, toggle, keep };
}

function trackFiltering(chosen: string[]) {
  const { COMMUNITY_FILTERS_APPLIED, EVENT_COMMUNITY_VIEW } = events.EVENT_AREA;
  snowplowTracking.trackButtonClick({
    button_type: COMMUNITY_FILTERS_APPLIED,
    description: safeStringify({ interests_filtered: chosen.length > 0 ? 'Y' : 'N' }),
    action: COMMUNITY_FILTERS_APPLIED,
    sub_category: EVENT_COMMUNITY_VIEW,
  });
}

/** Narrows the matchmaking community to people with certain interests. */
export function FilterMatchmakingCommunity() {
  const navigation = useScreenNavigation();
  const { backgroundSkinColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  const search = useStoreSelector(queryArgsSelector);
  const { tags, isLoading } = useInterests();
  const { chosen, toggle, keep } = useChosenInterests();
  const { data } = useSearchPeopleInfiniteQuery({ ...search, eventId }, { skip: !eventId });
  const count = data?.pages[0]?.page.totalElements ?? 0;

  function showResults() {
    keep();
    trackFiltering(chosen);
    navigation.goBack();
  }

  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <SafeAreaView
        edges={['bottom']}
        style={[styles.page, { backgroundColor: backgroundSkinColor }]}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <TitleVesk text={matchmaking.filterTitle} />
          {isLoading ? <Spinner /> : null}
          <FilterTags
            showTitle={false}
            tags={tags}
            filtersIds={chosen}
            toggleFilterTag={({ value }) => toggle(value.id)}
          />
        </ScrollView>
        <View style={styles.footer}>
          <PrimaryAccessibilityButton
            text={`${matchmaking.filter} (${count})`}
            onPress={showResults}
          />
        </View>
      </SafeAreaView>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 8, padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  footer: { padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
