/*
 * Runs the event actions through a real dispatch against a local platform with a signed-in person,
 * then looks at the store and at the requests that were made. The store starts with an event open,
 * and whether an answer gets into the store depends on that event's id.
 */
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getRivoTimelineLink, getVenueConfigAction, refreshEvent } from '@/events/actions';
import { featureFlagKeys } from '@/foundation/flags/featureFlags';

const platform = localPlatform();
const { countOf } = signedIn(platform);

/**
 * The name is a marker: if it is still there afterwards, no answer has overwritten the event.
 */
const inEvent = (id: number) =>
  storeWith({ eventData: { event: { id, name: 'As it was', timezone: 'Africa/Nairobi' } } });

// Event 77 is found in the first list, 72 only in the second, and 5 in neither, so its name stays.
test.each([
  { id: 77, isListed: true, lists: 1 },
  { id: 72, isListed: true, lists: 2 },
  { id: 5, isListed: false, lists: 2 },
])('event $id is looked for in $lists of the lists', async ({ id, isListed, lists }) => {
  const name = isListed ? platform.platform.world.events[id].event.name : 'As it was';
  const store = inEvent(id);
  await store.dispatch(refreshEvent(id));
  expect(store.getState().eventData.event.name).toBe(name);
  expect(await countOf('GET', '/api/v2/mobileApp/events')).toBe(lists);
});

test('what the server says of an event that was left is dropped', async () => {
  // Event 78 is open while both requests ask about 77.
  const store = inEvent(78);
  await store.dispatch(refreshEvent(77));
  await store.dispatch(getRivoTimelineLink({ eventId: 77 }));
  const { event, rivoTimelineLink } = store.getState().eventData;
  expect([event.name, rivoTimelineLink]).toEqual(['As it was', null]);
});

test.each([
  { eventId: 77, venueConfigs: { enabled: false, available: false } },
  { eventId: 78, venueConfigs: { available: true, features: { community: true } } },
])('the networking features of event $eventId', async ({ eventId, venueConfigs }) => {
  const store = inEvent(eventId);
  await store.dispatch(getVenueConfigAction());
  expect(store.getState().eventData.venueConfigs).toMatchObject(venueConfigs);
});

test('the badge timeline comes from the server, or knows the person by their login', async () => {
  const store = inEvent(77);
  const getLink = () => store.dispatch(getRivoTimelineLink({ eventId: 77, magicLinkToken: 'm' }));
  // Without the flag, the link is the one the server generates.
  expect(await getLink()).toMatch(/tarvolo-77$/);

  const flags = { [featureFlagKeys.hasTarvoloTimeline]: true };
  store.dispatch({ type: 'UPDATE_FEATURE_FLAGS', payload: { flags } });
  const link = await getLink();
  // The group comes from the login and the time zone from the open event; its slash stays
  // unencoded. The account may be anything here.
  expect(link).toMatch(
    /tarvolo-77\?tarvoloEventId=77&tarvoloAccountId=.*&tarvoloEventGroup=7&tarvoloEventTimezone=Africa\/Nairobi&tarvoloRefreshToken=\w+/,
  );
  expect(store.getState().eventData.rivoTimelineLink).toBe(link);
});
