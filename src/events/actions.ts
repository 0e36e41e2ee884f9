import { getCurrentLogin } from '@/api/credentials';
import { fetchEvents, generateRivoUrl, getVenueConfig } from '@/api/endpoints/events';
import type { Event } from '@/api/records/events';
import { buildTimelineLink } from '@/events/buildTimelineLink';
import { eventTabsReducer } from '@/events/slices/eventTabs';
import { networkValidator } from '@/foundation/connection/connectivity';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { eventIdSelector, getCurrentEventId, getEvent } from '@/foundation/event/selectors';
import { featureFlagKeys, getFeatureFlagFromStore } from '@/foundation/flags/featureFlags';
import type { RootNavigation } from '@/foundation/navigation/types';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';

// The roads into an event. Whoever takes one leaves the one they were on.

/** Leads to the person's events, or into the one that is meant. A silent sign-in is no new login. */
export const goToMyEvents = (
  navigation: RootNavigation,
  params: { callerContext?: 'handleSilentSignIn' } = {},
): StoreAction<'AUTHORIZE_TO_MY_EVENTS'> => ({
  type: types.AUTHORIZE_TO_MY_EVENTS,
  payload: { navigation, params },
});

/** Leads into an event that the person chose. */
export const goToEvent = (
  eventGroupId: number | string,
  event: Event,
  navigation: RootNavigation,
): StoreAction<'AUTHORIZE_TO_EVENT'> => ({
  type: types.AUTHORIZE_TO_EVENT,
  payload: { eventGroupId, event, navigation },
});

/** The same from a list. Only the held event opens without a connection. */
export const chooseEvent =
  (...way: Parameters<typeof goToEvent>): AsyncAction =>
  (dispatch, getState) => {
    const [, event] = way;
    const go = () => dispatch(goToEvent(...way));
    if (event.id === getCurrentEventId(getState())) go();
    else networkValidator(go);
  };

/** Ends whichever way the person is on. */
export const giveUpEntry = (navigation: RootNavigation): StoreAction<'GIVE_UP_ENTRY'> => ({
  type: types.GIVE_UP_ENTRY,
  payload: { navigation },
});

// The list "My Events", and the sign-in that leads there

export const toggleEventsSearch = (): StoreAction => ({ type: types.TOGGLE_EVENTS_SEARCH });

export const updateSearchTerm = (term: string): StoreAction => ({
  type: types.UPDATE_SEARCH_TERM_EVENTS,
  payload: term,
});

export const hideVerifySpinner = (): StoreAction => ({ type: types.HIDE_VERIFY_SPINNER });

// The open event and its tabs

export const { setSelectedTabIndexInMoreTabs, setCurrentTab } = eventTabsReducer.actions;

export const clearEventData = (): StoreAction => ({ type: types.CLEAR_EVENT_DATA_ON_CHANGE });

export const setHeldEventGroup = (eventGroupId: number | string): StoreAction => ({
  type: types.SET_HELD_EVENT_GROUP,
  payload: String(eventGroupId),
});

export const updateEventDataAfterRefresh = (event: Event): StoreAction => ({
  type: types.UPDATE_EVENT_ON_REFRESH,
  payload: { event },
});

/** The screen of the tab that was opened from the More list. */
export const updateMoreTabRoute = (route: string): StoreAction => ({
  type: types.UPDATE_MORE_TAB_ROUTE,
  payload: route,
});

export const getRivoLinkAction = (rivoTimelineLink: string): StoreAction => ({
  type: types.GET_RIVO_TIMELINE,
  payload: rivoTimelineLink,
});

// Its splash

export const showEventSplash = (image: string): StoreAction => ({
  type: types.SHOW_EVENT_SPLASH,
  payload: image,
});
export const hideEventSplash = (): StoreAction => ({ type: types.HIDE_EVENT_SPLASH });
export const blockEventSplash = (): StoreAction => ({ type: types.BLOCK_SPLASH });
export const unblockEventSplash = (): StoreAction => ({ type: types.UNBLOCK_SPLASH });

/** The event whose screens are in front, or null. */
export const setFocusedEvent = (focusedEventId: number | null): StoreAction => ({
  type: types.SET_FOCUSED_EVENT,
  payload: focusedEventId,
});

// What the server says of it. These never fail: they report it, and give nothing. An answer that
// comes when another event is open is dropped.

const isOpen = (state: RootState, eventId: number) => eventIdSelector(state) === eventId;

/** Looks for the event among the group's upcoming ones, then among those that are over. */
export const refreshEvent =
  (eventId: number): AsyncAction<Promise<Event | undefined>> =>
  async (dispatch) => {
    let event: Event | undefined;
    const ask = async (): Promise<AsyncAction> => {
      const upcoming = await fetchEvents('upcoming');
      event = upcoming.find(({ id }) => id === eventId);
      const past = event ? undefined : await fetchEvents('past');
      event ??= past?.find(({ id }) => id === eventId);
      return (then) => {
        then({ type: types.GET_UPCOMING_EVENT_LIST_ONLINE, payload: { data: upcoming } });
        if (past) then({ type: types.GET_PAST_EVENT_LIST_ONLINE, payload: { data: past } });
        if (event) then(updateEventDataAfterRefresh(event));
      };
    };
    await dispatch(forOpenEvent({ name: 'event', eventId, ask }));
    return event;
  };

const NO_VENUE = { enabled: false, available: false };

const accountOf = (event?: Event) => event?.accountId ?? event?.['account-id'];

export async function fetchVenue(event?: Event) {
  const account = accountOf(event);
  if (!event || !account) throw new Error('An event without an account');
  return (await getVenueConfig(account, event.id)) ?? NO_VENUE;
}

/** Fetches which networking features the open event has. */
export const getVenueConfigAction = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const { id: eventId } = getEvent(getState());
  const ask = async (): Promise<StoreAction> => {
    const event = getEvent(getState());
    // Not every list of events tells the account.
    const payload = await fetchVenue(
      accountOf(event) ? event : await dispatch(refreshEvent(eventId)),
    );
    return { type: types.GET_VENUE_SETTINGS, payload };
  };
  return dispatch(forOpenEvent({ name: 'venue', eventId, ask }));
};

/** The page knows the person by their login to the group. */
async function buildOwnTimelineLink(state: RootState, eventId: number) {
  const login = await getCurrentLogin();
  if (!login?.refresh_token) throw new Error('There is no login to this event group');
  const query = {
    tarvoloEventId: eventId,
    tarvoloAccountId: state.eventData.venueConfigs?.accountId,
    tarvoloEventGroup: login.eventGroupId,
    tarvoloEventTimezone: getEvent(state).timezone,
    tarvoloRefreshToken: login.refresh_token,
  };
  return buildTimelineLink(query, eventId);
}

/** Fetches the address of the person's badge timeline. */
export const getRivoTimelineLink =
  (event: { eventId: number; magicLinkToken?: string }): AsyncAction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { eventId } = event;
    try {
      const link = getFeatureFlagFromStore(getState(), featureFlagKeys.hasTarvoloTimeline)
        ? await buildOwnTimelineLink(getState(), eventId)
        : await generateRivoUrl(event);
      if (isOpen(getState(), eventId)) dispatch(getRivoLinkAction(link));
      return link;
    } catch (error) {
      onError({ error });
      return undefined;
    }
  };
