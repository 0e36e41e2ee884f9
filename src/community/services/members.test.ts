/*
 * Tests the list of members and the person's own membership against a local platform, mostly once
 * for the classic community and once for the directory. `openEvent` builds a store for either kind
 * and works out from the platform's data who ought to be listed. Rules on the platform then delay,
 * refuse, cut or lose answers, and the tests compare the store with what the server holds.
 * `settle` waits until neither the list nor a join is loading.
 */
import { waitFor } from '@testing-library/react-native';
import { localPlatform } from 'tests/localPlatform';
import { toasts } from 'tests/onScreen';
import { setConnected } from 'tests/platform/network';
import { ANNA, signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { checkInCommunity, joinCommunity } from '@/community/actions';
import {
  isOutsideCommunitySelector,
  memberListSelector,
  membersSelector,
} from '@/community/memberSelectors';
import { leaveCommunity } from '@/community/services/classicMembership';
import {
  checkMembership,
  fetchMoreMembers,
  refreshMembers,
  searchMembers,
} from '@/community/services/members';
import { togglePeople } from '@/community/services/venuePeople';
import { clearEventData } from '@/events/actions';
import { askAgain } from '@/foundation/event/forOpenEvent';
import { errors } from '@/foundation/texts';

const platform = localPlatform();
const { countOf } = signedIn(platform);
beforeEach(() => platform.lever('DELETE /_test/rules'));
// One test goes offline and one replaces `Date.now`; neither may last into the next test, even
// when an expectation fails halfway.
afterEach(() => {
  setConnected(true);
  jest.restoreAllMocks();
});

const eventId = 77;

/** The open event of the signed-in person, with the classic community or with a directory. */
function openEvent({ hasDirectory = false, step = 0 } = {}) {
  const { world } = platform.platform;
  const { account } = world.people[world.logins[ANNA].personId];
  const store = storeWith({
    eventData: {
      event: { id: eventId, name: 'Longwave', privacy: 'PUBLIC' },
      venueConfigs: {
        enabled: true,
        available: hasDirectory,
        features: { community: hasDirectory },
      },
    },
    userProfile: { person: { id: account.id } },
    community: { step, isJoined: step === 3 },
  });
  const list = () => memberListSelector(store.getState());
  /** Waits until nothing is on its way. */
  const settle = async () => {
    // It sleeps before it looks, which gives a request that was just dispatched time to show as
    // loading.
    do await new Promise((resolve) => setTimeout(resolve, 20));
    while (list().isOnItsWay || store.getState().community.isLoadingJoin);
  };
  const members = () => membersSelector(store.getState()).map(({ id }) => id);
  const { community, profiles } = world.events[eventId];
  // Hidden profiles don't count in the directory. The person's own id is taken out below, since
  // the list is of everybody else.
  const all = hasDirectory
    ? Object.values(profiles).flatMap((one) => (one.isHidden ? [] : one.userProfileId))
    : community.members;
  const others = all.filter((id) => id !== account.id);
  return { store, list, settle, members, others };
}

const ascending = (ids: number[]) => [...ids].sort((one, other) => one - other);

describe.each([
  { kind: 'classic community', hasDirectory: false, path: `/api/v2/community/${eventId}/search` },
  { kind: 'directory', hasDirectory: true, path: `/api/v2/people/events/${eventId}/userSearch` },
])('in the $kind', ({ hasDirectory, path }) => {
  test('everybody else comes once, also when a page fails and the list begins anew', async () => {
    const { store, list, settle, members, others } = openEvent({ hasDirectory });
    const fetchMore = async () => {
      store.dispatch(fetchMoreMembers());
      await settle();
      return members().length;
    };
    store.dispatch(refreshMembers());
    await settle();
    const first = members().length;
    expect(await fetchMore()).toBeGreaterThan(first);
    store.dispatch(refreshMembers());
    await settle();
    expect(members()).toHaveLength(first);

    // A single 404 for the next page makes the list begin anew, so the count falls back to that of
    // the first page.
    await platform.lever('POST /_test/rules', { path, status: 404, times: 1 });
    expect(await fetchMore()).toBe(first);
    expect(await fetchMore()).toBe(first); // not in the same breath
    const now = Date.now();
    // The clock jumps one second ahead and stands still there. Asking for more right after the
    // failure brought nothing, and this gets past that pause without waiting for it.
    jest.spyOn(Date, 'now').mockImplementation(() => now + 1000);
    while (list().next) await fetchMore();
    // Both sides are sorted because the order of the list is not at issue. A person who is missing
    // or comes twice still breaks the equality.
    expect(ascending(members())).toEqual(ascending(others));
  });

  test.each([
    { what: 'the server refuses', rule: { status: 500 } },
    { what: 'the line is cut', rule: { cut: true } },
    { what: 'the device is offline', rule: undefined },
  ])('a search while $what shows nobody in the end, and finds them later', async ({ rule }) => {
    const { store, list, settle, members } = openEvent({ hasDirectory });
    store.dispatch(refreshMembers());
    await settle();
    const before = members();
    // The rule has no `times`, so a repeated request fails too. The row without a rule cuts off
    // the device itself.
    if (rule) await platform.lever('POST /_test/rules', { path, ...rule });
    else setConnected(false);
    store.dispatch(searchMembers('mirembe'));
    // Straight after the search the old list still stands and isn't called missing; it empties
    // only when the search has failed.
    expect([members(), list().isMissing]).toEqual([before, false]);
    await waitFor(() => expect([members(), list().isMissing]).toEqual([[], true]));
    // Only the offline row has no rule, and only there is the message about the connection
    // expected.
    expect(toasts.includes(errors.noConnection)).toBe(!rule);
    await platform.lever('DELETE /_test/rules');
    setConnected(true);
    // The text is not entered again: `askAgain` has to repeat the search that failed.
    store.dispatch(askAgain());
    await waitFor(() => expect(members()).toHaveLength(1));
  });

  test('an answer to an older text counts for nothing', async () => {
    const { store, settle, members } = openEvent({ hasDirectory });
    await platform.lever('POST /_test/rules', { path, delayMs: 300, times: 1 });
    store.dispatch(searchMembers('a'));
    store.dispatch(searchMembers('mirembe'));
    // Also longer than the 300 ms delay, so an answer to 'a' would have come by now and shown
    // itself in the count.
    await new Promise((resolve) => setTimeout(resolve, 900)); // longer than typing pauses
    await settle();
    expect(members()).toHaveLength(1);
  });
});

test('where people have a profile for the event, their accounts tell only who they are', async () => {
  const { store } = openEvent({ hasDirectory: true });
  store.dispatch(checkInCommunity({ userId: 1, eventId, isPublic: true }));
  const members = () => store.getState().community.attendeesList;
  await waitFor(() => expect(members()).not.toEqual([]));
  const { people } = platform.platform.world;
  for (const { id, firstName, lastName, ...more } of members()) {
    expect({ firstName, lastName }).toEqual({
      firstName: people[id].account.firstName,
      lastName: people[id].account.lastName,
    });
    // Of the remaining fields only `photoUrl` may hold something; the others must be empty or
    // absent.
    expect(Object.entries(more).filter(([key, value]) => value && key !== 'photoUrl')).toEqual([]);
  }
});

test('a failed check of the membership leaves what is known of this event, and only of this', async () => {
  const { store, settle } = openEvent({ step: 3 });
  const membership = () => {
    const { isJoined, step, isLoadingList } = store.getState().community;
    return { isJoined, step, isLoadingList };
  };
  await platform.lever('POST /_test/rules', {
    method: 'GET',
    path: `/api/v2/community/${eventId}`,
    status: 404,
  });
  // The check fails, and what was known before it must stay: joined, at step 3, with the loading
  // ended.
  store.dispatch(checkInCommunity({ userId: 1, eventId, isPublic: false }));
  await settle();
  expect(membership()).toEqual({ isJoined: true, step: 3, isLoadingList: false });
  // Closing the event drops that knowledge, so it can't pass over to the next one.
  store.dispatch(clearEventData());
  expect(membership()).toEqual({ isJoined: false, step: 0, isLoadingList: false });
});

test.each([{ hasDirectory: false }, { hasDirectory: true }])(
  'nobody is invited before it is known whether they have joined: %p',
  async ({ hasDirectory }) => {
    const { store } = openEvent({ hasDirectory });
    const step = () => store.getState()[hasDirectory ? 'people' : 'community'].step;
    await platform.lever('POST /_test/rules', { path: '/api', status: 500 });
    store.dispatch(checkMembership());
    // -1 is the step after a check that failed, kept apart from 0, where the answer is still
    // awaited.
    await waitFor(() => expect(step()).toBe(-1));
    await platform.lever('DELETE /_test/rules');
    store.dispatch(checkMembership());
    // Read without waiting: the new check must leave -1 at once, and a step above 0 may come only
    // with the answer.
    expect(step()).toBe(0);
    await waitFor(() => expect(step()).toBeGreaterThan(0));
  },
);

test.each([
  { hasDirectory: false, method: 'GET', path: `/api/v2/community/${eventId}` },
  { hasDirectory: true, method: 'POST', path: `/api/v2/people/events/${eventId}/user/details` },
])('who leaves while their membership is being read has left: %p', async (reading) => {
  const { hasDirectory, method, path } = reading;
  const { store, settle } = openEvent({ hasDirectory });
  const isJoined = () => store.getState()[hasDirectory ? 'people' : 'community'].isJoined;
  const { call } = await platform.signIn(ANNA, 7);
  // Takes the answer as it is before leaving and plays it back 400 ms late, so the app receives a
  // reading that is out of date.
  const { body } = await call(`${method} ${path}`);
  await platform.lever('POST /_test/rules', { method, path, body, delayMs: 400, times: 1 });
  store.dispatch(checkMembership());
  // The first request was the one made by `call` above, the second is the app's own.
  await waitFor(async () => expect(await countOf(method, path)).toBe(2)); // it is on its way
  if (hasDirectory) await store.dispatch(togglePeople({ eventId, isHidden: true }));
  else await store.dispatch(leaveCommunity(eventId, true));
  expect(isJoined()).toBe(false);
  await new Promise((resolve) => setTimeout(resolve, 600)); // the older answer has come
  await settle();
  // Asked twice on purpose: the first shows that leaving worked, this one that the older answer
  // didn't undo it.
  expect(isJoined()).toBe(false);
});

test.each([
  { hasDirectory: false, changes: ['POST', 'DELETE'], path: `/api/v2/community/${eventId}` },
  {
    hasDirectory: true,
    changes: ['PUT'],
    path: `/api/v2/people/events/${eventId}/user/details`,
  },
])('who has joined or left is in or out, though the answer was lost: %p', async (row) => {
  const { hasDirectory, changes, path } = row;
  const { store } = openEvent({ hasDirectory });
  // These rules stay for the whole test, so both the joining and the leaving lose their answers.
  // In the directory both are a PUT, and one rule is enough.
  for (const method of changes)
    await platform.lever('POST /_test/rules', { method, path, loseAnswer: true });
  const isJoined = () => store.getState()[hasDirectory ? 'people' : 'community'].isJoined;
  const toggle = (isHidden: boolean) => store.dispatch(togglePeople({ eventId, isHidden }));
  if (hasDirectory) toggle(false);
  else store.dispatch(joinCommunity({ eventId, code: '' }));
  await waitFor(() => expect(isJoined()).toBe(true));
  if (hasDirectory) toggle(true);
  else store.dispatch(leaveCommunity(eventId, true));
  // The server has carried out the change, so the state has to come right through a later reading
  // and not through the answer.
  await waitFor(() => expect(isJoined()).toBe(false));
});

test('who can’t be told from a member isn’t invited to become one', async () => {
  const path = `/api/v2/community/${eventId}`;
  const { call } = await platform.signIn(ANNA, 7);
  // Takes her out through another client, so that she really is outside while the app can't find
  // it out.
  await call(`DELETE ${path}`);
  await platform.lever('POST /_test/rules', { method: 'GET', path, status: 500 });
  const { store } = openEvent();
  const isOutside = () => isOutsideCommunitySelector(store.getState());
  store.dispatch(checkMembership());
  await waitFor(() => expect(store.getState().community.step).toBe(-1));
  // Step -1 means unknown and must not pass for outside. Once the rule is gone, `askAgain` settles
  // it.
  expect(isOutside()).toBe(false);
  await platform.lever('DELETE /_test/rules');
  store.dispatch(askAgain());
  await waitFor(() => expect(isOutside()).toBe(true));
});

test('who was refused can try again, and a lost connection is no refusal', async () => {
  const { call } = await platform.signIn(ANNA, 7);
  await call(`DELETE /api/v2/community/${eventId}`);
  const { store, settle } = openEvent({ step: 1 });
  const join = async (code: string) => {
    store.dispatch(joinCommunity({ eventId, code }));
    await settle();
    const { isError, step } = store.getState().community;
    return { isError, step };
  };
  const path = `/api/v2/community/${eventId}`;
  await platform.lever('POST /_test/rules', { method: 'POST', path, status: 409, times: 1 });
  expect(await join('WRONG')).toEqual({ isError: true, step: 1 });
  // The cut connection leaves no error behind and keeps step 1. When both cuts are used up, the
  // same code leads on to step 2.
  await platform.lever('POST /_test/rules', { method: 'POST', path, cut: true, times: 2 });
  expect(await join('RIGHT')).toEqual({ isError: false, step: 1 });
  expect(await join('RIGHT')).toEqual({ isError: false, step: 2 });
});
