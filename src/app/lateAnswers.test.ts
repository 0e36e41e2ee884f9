/*
 * Checks that an answer which arrives after the person has opened another event leaves that
 * event's state alone. Each ask goes through expectNoTrace, which sends it for event 77, switches
 * the store to event 121 and compares the state before and after the answer.
 */
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getEventTickets } from '@/agenda/services/tickets';
import {
  getUserNetworkingProfileAction,
  getUserProfileData,
  getVenueUserProfileDetails,
  searchEventAttendees,
  togglePeople,
} from '@/community/actions';
import { submitEditProfile } from '@/community/services/saveProfile';
import { clearEventData, setHeldEventGroup } from '@/events/actions';
import { GET_EVENT_TABS_ONLINE } from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState } from '@/foundation/store/types';
import { getEventUpdates } from '@/messaging/actions';

const platform = localPlatform();
signedIn(platform);

const eventId = 77;

/**
 * The parts of the state that are compared. The two loading flags are set to false on both sides,
 * so a call that merely ends its loading does not count as a trace.
 */
const ofEvent = ({ eventData, eventUpdates, people, tickets, userProfile }: RootState) => ({
  isEventPublished: eventData.isEventPublished,
  eventUpdates,
  people,
  tickets,
  userProfile: { ...userProfile, isLoading: false, networkingProfileLoading: false },
});

/** The person moves on to another group's event while the call is on its way. */
async function expectNoTrace(ask: AsyncAction<Promise<unknown>>) {
  const event = { id: eventId, name: 'Longwave' };
  const store = storeWith({ eventData: { event, currentEventId: eventId, eventGroupId: '7' } });
  // Not awaited: the switch and the snapshot below run in the same turn, before an answer can come
  // in. With an await here the answer would land in the first event, and the test would prove
  // nothing.
  const answered = store.dispatch(ask);
  store.dispatch(clearEventData());
  store.dispatch(setHeldEventGroup(12));
  const next = { data: [], event: { id: 121, name: 'The Ferment Fair' } };
  store.dispatch({ type: GET_EVENT_TABS_ONLINE, payload: next });
  const before = ofEvent(store.getState());
  await answered;
  expect(ofEvent(store.getState())).toEqual(before);
}

test.each([
  { what: 'the account', ask: getUserProfileData() },
  { what: 'a save of the account', ask: submitEditProfile({ title: 'Weaver' }) },
  { what: 'the entry in the directory', ask: getVenueUserProfileDetails(eventId) },
  { what: 'the networking profile', ask: getUserNetworkingProfileAction(eventId) },
  { what: 'the people', ask: searchEventAttendees({ eventId, page: 0 }) },
  { what: 'joining', ask: togglePeople({ eventId, isHidden: false }) },
  { what: 'the updates', ask: getEventUpdates({ eventId }) },
  { what: 'the tickets', ask: getEventTickets(eventId) },
])('a late answer about $what stays out of the next event', ({ ask }) => expectNoTrace(ask));

test('"unpublished", said late, does not close the next event', async () => {
  const rule = { path: '/api/', status: 400, body: 'event not published' };
  // The rule has to be in place before the tickets are asked for; isEventPublished in ofEvent then
  // shows whether the refusal reached the next event.
  await platform.lever('POST /_test/rules', rule);
  await expectNoTrace(getEventTickets(eventId));
});
