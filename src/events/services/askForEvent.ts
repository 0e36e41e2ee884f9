import { fetchGroupSettings } from '@/api/endpoints/eventGroups';
import { fetchEvents, fetchEventTabs } from '@/api/endpoints/events';
import { getUserProfile } from '@/api/endpoints/profiles';
import { loadEventTabs } from '@/api/eventTabs';
import type { Event } from '@/api/records/events';
import { getProfileSettings, getUserProfileData, loadPeople } from '@/community/actions';
import {
  clearEventData,
  fetchVenue,
  getVenueConfigAction,
  refreshEvent,
  setHeldEventGroup,
} from '@/events/actions';
import { isKnownInGroup, joinEvent } from '@/events/services/associateUserWithEventGroup';
import { changeGroup } from '@/events/services/currentGroup';
import { getEventGroupSettings } from '@/events/services/groupSettings';
import { mayComeLater } from '@/foundation/errors/connectionFailure';
import { isUnpublishedEvent, onError } from '@/foundation/errors/onError';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { getColorMode } from '@/foundation/theme/useTheme';
import { isSameId } from '@/foundation/utilities/isSameId';
import { within } from '@/foundation/utilities/within';

type Id = number | string;

/** Milliseconds that somebody waits for what an event can open without. */
const PATIENCE = 2000;

/** Gives nothing when the answer is lost. */
export const maybe = <Answer>(call: Promise<Answer>, isFinal = isUnpublishedEvent) =>
  call.catch((error) => {
    if (isFinal(error)) throw error;
    onError({ error });
    return undefined;
  });

/** Nor when it takes long: it is asked for again in the open event. */
const soon: typeof maybe = (...call) => within(PATIENCE, maybe(...call));

/** The record of the lists says more than the one that was chosen. Private events are in none. */
async function findListed(eventGroupId: Id, chosen: Event, isPrivate: boolean) {
  const [upcoming, past] = await Promise.all(
    (['upcoming', 'past'] as const).map((filter) => soon(fetchEvents(filter, eventGroupId))),
  );
  const listed = [...(upcoming ?? []), ...(past ?? [])].find(({ id }) => id === chosen.id);
  if (upcoming && past && !listed && !isPrivate) {
    throw new Error(`refreshEvent: can't find event with ${chosen.id}`);
  }
  return { event: listed ?? chosen, isListed: Boolean(listed), upcoming, past };
}

/**
 * Fetches what an event opens with, and keeps it out of the store: the held event stays whole however
 * this ends. Only the tabs are waited for. Gives nothing when there are none.
 */
export async function askForEvent(eventGroupId: Id, chosen: Event, isPrivate: boolean) {
  const canFollow = await isKnownInGroup(eventGroupId);
  const joining = joinEvent(eventGroupId, chosen.id);
  const member = await (canFollow ? soon(joining, (error) => !mayComeLater(error)) : joining);
  const listing = findListed(eventGroupId, chosen, isPrivate);
  const [tabs, listed, venue, settings, account] = await Promise.all([
    maybe(fetchEventTabs(chosen.id, eventGroupId)),
    listing,
    soon(listing.then(({ event }) => fetchVenue(event))),
    soon(fetchGroupSettings(eventGroupId, eventGroupId)),
    soon(getUserProfile(eventGroupId)),
  ]);
  return tabs && { eventGroupId, member, tabs, ...listed, venue, settings, account };
}

/** All but the tabs and the event can follow. */
export type EventAnswers = NonNullable<Awaited<ReturnType<typeof askForEvent>>>;

/**
 * Puts an event in the place of the held one. Nothing is waited for once the store changes, so the
 * device never keeps half of it; and as one action it can't be cut short by another way in.
 */
export const holdEvent =
  (answers: EventAnswers): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { eventGroupId, event, tabs, venue, settings, upcoming = [], past = [] } = answers;
    const account = answers.account ?? answers.member?.profile;
    await dispatch(changeGroup(eventGroupId));
    dispatch(clearEventData());
    dispatch(setHeldEventGroup(eventGroupId));
    dispatch({ type: types.GET_EVENT_TABS_ONLINE, payload: { data: tabs, event } });
    if (venue) dispatch({ type: types.GET_VENUE_SETTINGS, payload: venue });
    if (settings) dispatch({ type: types.UPDATE_APP_SETTINGS_ONLINE, payload: { data: settings } });
    dispatch({ type: types.UPDATE_COLOR_MODE, payload: getColorMode(getState()) });
    if (account) dispatch({ type: types.USER_PROFILE_ONLINE, payload: { data: account } });
    // The lists outlive a change of group: one that did not come must not be the other group's.
    dispatch({ type: types.GET_UPCOMING_EVENT_LIST_ONLINE, payload: { data: upcoming } });
    dispatch({ type: types.GET_PAST_EVENT_LIST_ONLINE, payload: { data: past } });
  };

/** Tells the server that the person takes part, which it may not know yet. */
const takePart = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const { event, eventGroupId } = getState().eventData;
  const ask = async () => {
    await joinEvent(eventGroupId, event.id);
    return () => {};
  };
  return dispatch(forOpenEvent({ name: 'membership', eventId: event.id, ask }));
};

/**
 * Fetches all that the open event consists of but for what the way into it has brought. Each answer
 * shows when it comes, and is asked for until it does. Ends when all have come, or failed for the
 * first time.
 */
export const refreshOpenEvent =
  (answers: Partial<EventAnswers>, isAtStart = false): AsyncAction<Promise<unknown>> =>
  (dispatch, getState) => {
    const { eventData, eventGroupConfig, userProfile } = getState();
    const { event, eventGroupId } = eventData;
    const { member, isListed, tabs, venue, settings, account } = answers;
    // At a start new colours would draw the first screen all anew.
    const keepsSettings = isAtStart && isSameId(eventGroupConfig.eventGroupId, eventGroupId);
    const isPublic = event.privacy === 'PUBLIC';
    dispatch(loadPeople({ userId: userProfile.person.id ?? 0, eventId: event.id, isPublic }));
    return Promise.all([
      member ?? dispatch(takePart()),
      isListed || dispatch(refreshEvent(event.id)),
      tabs ?? dispatch(loadEventTabs(event)),
      settings ?? (keepsSettings || getEventGroupSettings(eventGroupId)),
      venue ?? dispatch(getVenueConfigAction()),
      account ?? dispatch(getUserProfileData()),
      dispatch(getProfileSettings()),
    ]);
  };
