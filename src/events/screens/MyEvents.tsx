/*
 * Shows one list of events from all groups, with search, pulling to refresh and a way into each
 * event. `useFreshEvents` only starts the fetch and tracks how it went; the events themselves are
 * read from the store by `searchEvents`, already narrowed by the term. The state of the fetch then
 * decides between the spinner, the loader and the reason for an empty list. Choosing an event
 * dispatches `chooseEvent` with its group and the navigation.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { ThemeStatusBar } from '@/components/screen/ThemeStatusBar';
import { SearchHeader } from '@/components/search/SearchHeader';
import { chooseEvent, toggleEventsSearch, updateSearchTerm } from '@/events/actions';
import { EventList } from '@/events/components/EventList';
import { EventsEmptyState } from '@/events/components/EventsEmptyState';
import { searchEvents } from '@/events/selectors';
import type { ListedEvent } from '@/events/types';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { leaveToPreviousStack } from '@/foundation/navigation/previousStack';
import type { OfScreen, RootNavigation } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, eventGroupStrings } from '@/foundation/texts';
import { AppLevelTheme } from '@/foundation/theme/AppLevelTheme';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { getMyEventsData } from '@/login/actions';
import { openDontSeePopup } from '@/login/popups/actions';

/** Fetches the events when the screen opens, and each time that somebody comes back to it. */
function useFreshEvents() {
  const dispatch = useStoreDispatch();
  const { isFocused } = useScreenNavigation();
  // `opening` lasts until the first fetch has ended, or until it turns out that there is no
  // connection.
  const [state, setState] = useState<'opening' | 'refreshing' | 'done' | 'failed'>('opening');
  // A ref, as it must hold at once: the focus and the return of the app can both call `load`
  // before the next drawing, and state would still show the old value.
  const isBusy = useRef(false);

  // Depends on `dispatch` alone. Were it a new function at each drawing, the focus effect below
  // would run and fetch again each time.
  const load = useCallback(async () => {
    const isOnline = await networkValidator(async () => {
      if (isBusy.current) return;
      isBusy.current = true;
      // The first fetch stays `opening`. A later one becomes `refreshing`, also when the last one
      // failed.
      setState((last) => (last === 'opening' ? last : 'refreshing'));
      const groups = await dispatch(getMyEventsData());
      isBusy.current = false;
      // An empty array is truthy, so a person without events ends at `done`; only a missing answer
      // is a failure.
      setState(groups ? 'done' : 'failed');
    });
    // Without a connection the callback doesn't run, so the state has to be set here.
    if (!isOnline) setState('failed');
  }, [dispatch]);

  useFocusEffect(
    useCallback(() => {
      // The promise isn't returned, because a focus effect may return only a cleanup function.
      load();
    }, [load]),
  );
  // When the app comes back while another screen lies on top, nothing is fetched; the focus effect
  // does it once this screen is returned to.
  useOnActiveAppCallback(() => isFocused() && load());
  return { state, load };
}

function MissingEventButton({ navigation }: { navigation: RootNavigation }) {
  const color = useMainColorOn('backgroundSkinColor');
  return (
    <VeskPrimaryButton
      text={eventGroupStrings.dontSee}
      backgroundColor="transparent"
      borderColor={color}
      buttonTextColor={color}
      pressedDarken
      onPress={() => openDontSeePopup(navigation)}
      style={styles.button}
    />
  );
}

function AllEvents({ navigation }: OfScreen) {
  const dispatch = useStoreDispatch();
  const events = useStoreSelector(searchEvents);
  const searchTerm = useStoreSelector((state) => state.eventGroups.searchTerm) ?? '';
  const isSearching = useStoreSelector((state) => Boolean(state.eventGroups.searchActive));
  const { state, load } = useFreshEvents();
  // Counted after the search, so a term that finds nothing makes the list empty too.
  const isEmpty = events.length === 0;

  useEffect(() => trackPageView(trackingActions.myEventsPage, trackingTypes.eventGroup), []);

  // The group goes along with the event, because the list mixes events of several groups.
  const enterEvent = useCallback(
    (event: ListedEvent) => dispatch(chooseEvent(event.groupId, event, navigation)),
    [dispatch, navigation],
  );

  // The header stays while there is a term, or a search without hits would take away the field to
  // change it. An empty list shows its loader instead of the refresh spinner. The footer's
  // comparison gives the button in two cases: events without a search (false, false) and a search
  // without hits (true, true). Hits during a search, or no events at all, leave it out.
  return (
    <>
      <SearchHeader
        searchTerm={searchTerm}
        searchActive={isSearching}
        updateSearchTerm={(term) => dispatch(updateSearchTerm(term))}
        toggleSearch={() => dispatch(toggleEventsSearch())}
        isHeaderShown={!isEmpty || searchTerm !== ''}
        style={styles.search}
      />
      <EventList
        events={events}
        enterEvent={enterEvent}
        searchTerm={searchTerm}
        refreshing={state === 'refreshing' && !isEmpty}
        onRefresh={load}
        empty={
          <EventsEmptyState
            isLoading={state === 'opening' || state === 'refreshing'}
            isSearch={isSearching && searchTerm !== ''}
            hasFailed={state === 'failed'}
            onRetry={load}
          />
        }
        footer={
          isEmpty === isSearching ? <MissingEventButton navigation={navigation} /> : undefined
        }
      />
    </>
  );
}

/** All events of the person, whatever group they belong to. */
export const MyEvents = ({ navigation }: OfScreen) => (
  <ErrorBoundaryWithNavigation injectIsFocused message={errors.generalError}>
    <ScreenWithCustomHardwareBack onBackPress={leaveToPreviousStack}>
      <AppLevelTheme>
        <ThemeStatusBar barStyle={WhiteLabelConfig.isWL ? undefined : 'dark-content'} />
        <AllEvents navigation={navigation} />
      </AppLevelTheme>
    </ScreenWithCustomHardwareBack>
  </ErrorBoundaryWithNavigation>
);

const styles = StyleSheet.create({
  search: { alignSelf: 'stretch', paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  button: { marginVertical: 16 },
});
