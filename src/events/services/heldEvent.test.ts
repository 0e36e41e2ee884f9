/*
 * Drives the way into an event against a local platform and checks that the store, the stored
 * group id and the client's bearer agree on one group, also when calls fail on the way. Each test
 * starts in event 77 of group 7; rules then spoil single answers before the next event is chosen.
 */
import { waitFor } from '@testing-library/react-native';
import { runSaga } from 'redux-saga';
import { localPlatform } from 'tests/localPlatform';
import { navigation } from 'tests/onScreen';
import { PROFILE, signedIn, TOKENS } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { forgetBearers, instance } from '@/api/clients';
import { getCurrentEventGroupId, getCurrentLogin, setCurrentEventGroupId } from '@/api/credentials';
import { getUserProfile } from '@/api/endpoints/profiles';
import { Event } from '@/api/records/events';
import * as v from '@/api/valibot';
import { goToEvent } from '@/events/actions';
import { goToEventFlow } from '@/events/services/goToEventFlow';
import { getEventGroupSettings } from '@/events/services/groupSettings';
import { askAgain } from '@/foundation/event/forOpenEvent';

jest.mock('@/community/actions', () => ({
  ...jest.requireActual('@/community/actions'),
  loadPeople: () => () => {}, // nobody waits for them, a test neither
  getProfileSettings: () => () => {},
}));

const platform = localPlatform();
signedIn(platform);

let store: ReturnType<typeof storeWith>;

/**
 * Resolves when the flow has ended. The flow catches what goes wrong on the way, so a failed entry
 * resolves too, and only the state afterwards tells where the person is.
 */
function choose(groupId: number, id: number) {
  const event = v.parse(Event, platform.platform.world.events[id].event);
  return runSaga(store, goToEventFlow, goToEvent(groupId, event, navigation)).toPromise();
}

beforeEach(async () => {
  store = storeWith();
  await choose(7, 77);
});

async function expectToBeIn(groupId: number, eventId: number) {
  const { eventData, eventGroupConfig } = store.getState();
  expect([eventData.currentEventId, eventGroupConfig.eventGroupId]).toEqual([eventId, groupId]);
  expect(await getCurrentEventGroupId()).toBe(String(groupId));
  const login = await getCurrentLogin();
  // The header is set apart from the stored group id, so a bearer left over from another group
  // would pass the checks above.
  expect(instance.defaults.headers.Authorization).toBe(`Bearer ${login?.access_token}`);
}

// Event 78 shares the held group, where changeGroup returns early; event 121 would need the switch
// to group 12.
describe.each([
  { groupId: 7, id: 78 },
  { groupId: 12, id: 121 },
])('the way to event $id of group $groupId', ({ groupId, id }) => {
  const tabs = `/api/v1/events/${id}/site/mobile/tabs`;
  test.each([
    { path: `${PROFILE}/attachToEvent`, status: 409 },
    { path: '/api/v2/mobileApp/events', body: [] },
    { path: tabs, cut: true },
    { path: tabs, body: '<html>Welcome to the hotel' },
    { path: tabs, status: 400, body: 'event not published' },
  ])('changes nothing when it meets %j', async (rule) => {
    const before = store.getState();
    await platform.lever('POST /_test/rules', rule);
    // The flow gathers its answers before holdEvent runs, so a failure here must come before
    // anything of the held event is cleared.
    await choose(groupId, id);
    // Lost calls are counted in `settings`, for the toast of a poor connection.
    expect({ ...store.getState(), settings: before.settings }).toEqual(before);
    await expectToBeIn(7, 77);
  });
});

test.each([
  { path: `${PROFILE}/attachToEvent`, cut: true },
  { path: '/api/v2/mobileApp/events', status: 503 },
  { path: '/api/v1/vesk', cut: true },
  { path: '/api/v1/vesk', delayMs: 4000 },
])('an event opens though it meets %j, and has all of it later', async (rule) => {
  await choose(7, 78);
  // An undisturbed visit gives the data that the disturbed one has to reach in the end.
  const { eventData: whole } = store.getState();
  // Back to 77 first: with 78 still held, the flow would take the way for a held event instead of
  // asking anew.
  await choose(7, 77);
  await platform.lever('POST /_test/rules', rule);
  await choose(7, 78);
  await expectToBeIn(7, 78);
  // The rule has to go before asking again, or the same answer would fail once more.
  await platform.lever('DELETE /_test/rules');
  store.dispatch(askAgain({ isNewLine: true }));
  await waitFor(() => expect(store.getState().eventData).toEqual(whole));
});

test('a login to another group is renewed on the way there, and its refusal costs nothing', async () => {
  await choose(12, 121);
  await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
  await choose(7, 77);
  await expectToBeIn(7, 77);

  // With the token for group 12 refused, the attempt must end where it began, in event 77 with the
  // bearer of group 7.
  await platform.lever('POST /_test/rules', { path: `${TOKENS}?event_group=12`, status: 401 });
  await platform.lever('POST /_test/devices/confirm', { email: 'anna@example.com', always: true });
  await platform.lever('POST /_test/tokens/expire', { kind: 'refresh' });
  await choose(12, 121);
  await expectToBeIn(7, 77);
});

test('a kill between the writing of the group and of the state ends in the held event’s group', async () => {
  await choose(12, 121);
  // Only the stored id moves to 7, while the store still holds event 121 of group 12, as if the
  // app had stopped between the two writes.
  await setCurrentEventGroupId(7);
  forgetBearers();
  // No event is chosen here: a single profile request has to bring the stored id and the bearer
  // back to group 12.
  await getUserProfile();
  await expectToBeIn(12, 121);
});

test('settings of a group that was left come too late', async () => {
  await choose(12, 121);
  // Group 12 is held when the settings of 7 arrive, so the thunk returns before its first
  // dispatch.
  await getEventGroupSettings(7);
  await expectToBeIn(12, 121);
});
