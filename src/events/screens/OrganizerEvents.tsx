/*
 * Shows the upcoming and past events of a group as two pages of one pager, under a banner with a
 * back button. Both lists, their loading states and the search term live in the store; the screen
 * reads them through selectors and changes them only by dispatching actions. Each time the screen
 * gains focus the lists are requested again, and pulling a list down or retrying takes the same
 * path with other flags. The hardware back button and the banner's arrow share one way out.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Event } from '@/api/records/events';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { SearchHeader } from '@/components/search/SearchHeader';
import { chooseEvent } from '@/events/actions';
import { EventList } from '@/events/components/EventList';
import { EventsEmptyState } from '@/events/components/EventsEmptyState';
import {
  getPastEvents,
  getUpcomingEvents,
  hideLoaderWhenOffline,
  toggleEventsSearch,
  updateSearchTerm,
} from '@/events/organizer/actions';
import { EventPager } from '@/events/organizer/EventPager';
import { GroupBanner } from '@/events/organizer/GroupBanner';
import {
  organizerPastEventsSelector,
  organizerUpcomingEventsSelector,
} from '@/events/organizer/selectors';
import { useTranslucentStatusBar } from '@/events/organizer/useTranslucentStatusBar';
import { networkValidator } from '@/foundation/connection/connectivity';
import { isDeadEnd, returnToStack } from '@/foundation/navigation/goBack';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { OfScreen, RootNavigation } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, organizerEventsPage } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';

/** Into the open event. Without one, to a login with another address, which can be given up. */
function leave(navigation: RootNavigation) {
  if (isDeadEnd(STACKS_NAMES.selectedEvent))
    goToLogin(navigation, { isFromAddEG: true, isFromList: true });
  else returnToStack(navigation, STACKS_NAMES.selectedEvent);
}

/**
 * Loads both lists on every focus and returns the function that reloads them on request. A reload
 * sets `isRefreshing` instead of `showLoader` and skips the network check that comes before a load
 * on focus.
 */
function useFreshLists() {
  const dispatch = useStoreDispatch();
  // Both requests start together with the same flags. The callback keeps its identity between
  // renders because the focus effect depends on it: a new one each time would run the effect, and
  // so the requests, after every render.
  const load = useCallback(
    (how: { showLoader?: boolean; isRefreshing?: boolean }) =>
      Promise.all([dispatch(getUpcomingEvents(how)), dispatch(getPastEvents(how))]),
    [dispatch],
  );
  useFocusEffect(
    useCallback(() => {
      trackPageView(trackingActions.viewEventGroupPage, trackingTypes.eventGroup);
      // Offline no request starts, so none could end the loading state; the loader has to be
      // hidden by an action of its own.
      networkValidator().then((isOnline) => {
        if (isOnline) load({ showLoader: true });
        else dispatch(hideLoaderWhenOffline());
      });
    }, [dispatch, load]),
  );
  return () => load({ isRefreshing: true });
}

function GroupEvents({ navigation }: OfScreen) {
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const lists = useStoreSelector((state) => state.eventsList);
  const upcoming = useStoreSelector(organizerUpcomingEventsSelector);
  const past = useStoreSelector(organizerPastEventsSelector);
  // `||` also passes over 0 and an empty string, so the configured group steps in whenever the
  // event data holds no usable id.
  const groupId = useStoreSelector(
    ({ eventData, eventGroupConfig }) => eventData.eventGroupId || eventGroupConfig.eventGroupId,
  );
  const refresh = useFreshLists();
  useTranslucentStatusBar();

  const { currentEventsDisplayed, searchActive, searchTerm } = lists;
  // Any value but 'past' counts as upcoming.
  const shown = currentEventsDisplayed === 'past' ? past : upcoming;
  // A term that matches nothing must not take the search field away, or it could no longer be
  // changed or cleared. With 0 rows and the term 'abc' the field stays; with 0 rows and no term it
  // goes.
  const isSearchShown = shown.length > 0 || searchTerm !== '';

  // Without a group id a tap on an event does nothing.
  const enterEvent = useCallback(
    (event: Event) => groupId && dispatch(chooseEvent(groupId, event, navigation)),
    [dispatch, groupId, navigation],
  );
  // Builds the list for one page. It is called as a function and not rendered as a component,
  // since a component defined in here would be a new type on each render and lose its state. Only
  // one sign of loading shows at a time: while refreshing, a list of 3 events shows the pull-down
  // spinner, and an empty one passes `isLoading` to the empty state instead. A failure is reported
  // only without a search term, because during a search an empty list may just mean no match.
  const page = (
    events: Event[],
    state: { isDone: boolean; hasFailed: boolean; isRefreshing: boolean },
    text: string,
  ) => (
    <EventList
      events={events}
      enterEvent={enterEvent}
      searchTerm={searchTerm}
      refreshing={state.isRefreshing && events.length > 0}
      onRefresh={refresh}
      empty={
        <EventsEmptyState
          isLoading={!state.isDone || state.isRefreshing}
          text={text}
          hasFailed={state.hasFailed && searchTerm === ''}
          onRetry={refresh}
        />
      }
    />
  );

  // Both pages are built on every render, whichever is displayed. An active search moves the
  // banner away and removes the toggle between the pages. The safe-area inset is added by hand to
  // the arrow and the search field: an inset of 40 puts the arrow at 56.
  return (
    <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
      <GroupBanner isAway={searchActive}>
        <TertiaryButtonVesk
          name="arrow-left-line-vesk"
          marginLeft={0}
          buttonTextColor={colors.buttonTextColor}
          backgroundColor={colors.mainColor}
          activeBackgroundColor={colors.mainColor}
          onPress={() => leave(navigation)}
          style={[styles.back, { top: top + 16 }]}
        />
      </GroupBanner>
      <EventPager
        hasToggle={!searchActive}
        isSearchShown={isSearchShown}
        search={
          <SearchHeader
            searchTerm={searchTerm}
            searchActive={searchActive}
            updateSearchTerm={(term) => dispatch(updateSearchTerm(term))}
            toggleSearch={() => dispatch(toggleEventsSearch())}
            isHeaderShown={isSearchShown}
            hasNavigationHeader={false}
            style={[styles.search, { marginTop: top }]}
          />
        }
        upcoming={page(
          upcoming,
          {
            isDone: lists.requestDoneUpcoming,
            hasFailed: lists.hasFailedUpcoming,
            isRefreshing: lists.isRefreshingUpcoming,
          },
          organizerEventsPage.organizerHasNoUpcomingEvents,
        )}
        past={page(
          past,
          {
            isDone: lists.requestDonePast,
            hasFailed: lists.hasFailedPast,
            isRefreshing: lists.isRefreshingPast,
          },
          organizerEventsPage.organizerHasNoPastEvents,
        )}
      />
    </View>
  );
}

/** All events of one group: those to come, and beside them those that are over. */
export const OrganizerEvents = ({ navigation }: OfScreen) => (
  <ErrorBoundaryWithNavigation injectIsFocused message={errors.generalError}>
    <ScreenWithCustomHardwareBack onBackPress={() => leave(navigation)}>
      <GroupEvents navigation={navigation} />
    </ScreenWithCustomHardwareBack>
  </ErrorBoundaryWithNavigation>
);

/**
 * Vertical offsets are missing here because they depend on the inset, which is known only while
 * rendering.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  back: { position: 'absolute', left: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  search: { alignSelf: 'stretch', paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
