/*
 * Checks how calls recover from expired tokens, lost answers and a change of person, against a
 * platform that runs locally. A test first pulls levers that expire tokens or lay down rules for a
 * path, then makes real calls and compares their outcome with the number of requests and refreshes
 * that the platform saw. The counts matter as much as the outcome: a call can end well and still
 * have been sent once too often. Stored credentials and the bearers of the clients are shared
 * state, which some tests clear on purpose.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { localPlatform } from 'tests/localPlatform';
import { ANNA, PROFILE, signedIn, TOKENS } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { eventsInstance, forgetBearers, verificationInstance } from '@/api/clients';
import {
  deleteCredentials,
  getCurrentLogin,
  getEventGroupTokensFromStorage,
} from '@/api/credentials';
import { sendUserActivityReport } from '@/api/endpoints/activities';
import { fetchSessions } from '@/api/endpoints/agenda';
import { getAssociatedSpaceAndEvents } from '@/api/endpoints/eventGroups';
import {
  ajaxRequest,
  callWithRefreshTokenWrapper,
  callWithRefreshVerificationTokenWrapper,
} from '@/api/requests';
import { SET_CURRENT_EMAIL } from '@/foundation/store/actionTypes';

const platform = localPlatform();
const { countOf, countRefreshes } = signedIn(platform);

/**
 * Folds success and failure into one value to compare: the status, else the error's code, else its
 * message. The promise it returns handles a rejection at once, so a test can start a call, do
 * something else and await the outcome later.
 */
const outcomeOf = (call: Promise<{ status: number } | null>) =>
  call.then(
    (answer) => answer?.status,
    (failure) => failure.response?.status ?? failure.code ?? failure.message,
  );

test('50 calls that meet an expired token share one refresh, the late ones too', async () => {
  await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
  // Twenty answers are held back, so their refusals arrive when the other calls have already
  // renewed the token. These late ones must notice that they were sent with an older token and
  // repeat without a refresh of their own.
  await platform.lever('POST /_test/rules', { path: PROFILE, times: 20, delayMs: 300 });
  const calls = Array.from({ length: 50 }, () => ajaxRequest({ method: 'get', url: PROFILE }));
  const answers = await Promise.all(calls);
  expect(answers.map(({ status }) => status)).toEqual(Array(50).fill(200));
  expect(await countRefreshes()).toBe(1);
});

describe('one call in the name of the person', () => {
  // `calls` counts the first request and its repeats. There is one chance to renew and one to
  // repeat, each spent separately: a cut answer, a refusal for the expired token and the final
  // success make 3 calls, while two answers of 500 use up the single repeat and end as 500 after
  // 2.
  const cases = [
    { meets: { status: 401 }, refreshes: 1, calls: 2, ends: 200 },
    { meets: { status: 403 }, refreshes: 1, calls: 2, ends: 200 },
    { meets: { status: 500 }, refreshes: 0, calls: 2, ends: 200 },
    { meets: { cut: true }, refreshes: 0, calls: 2, ends: 200 },
    { meets: { hang: true }, refreshes: 0, calls: 2, ends: 200 },
    { meets: { status: 500, times: 2 }, refreshes: 0, calls: 2, ends: 500 },
    // Both at once: the repeat of a lost call meets an expired token.
    { expired: true, meets: { cut: true }, refreshes: 1, calls: 3, ends: 200 },
    { meets: { status: 400 }, refreshes: 0, calls: 1, ends: 400 },
    { meets: { status: 404 }, refreshes: 0, calls: 1, ends: 404 },
    { meets: { status: 503 }, refreshes: 0, calls: 1, ends: 503 },
    // One that must not come in double is repeated only when it was refused.
    { once: true, meets: { status: 401 }, refreshes: 1, calls: 2, ends: 200 },
    { once: true, meets: { status: 500 }, refreshes: 0, calls: 1, ends: 500 },
    { once: true, meets: { hang: true }, refreshes: 0, calls: 1, ends: 'ECONNABORTED' },
  ];
  test.each(cases.map((row) => ({ once: false, expired: false, ...row })))(
    'that meets $meets, once: $once, expired: $expired',
    async ({ once, expired, meets, refreshes, calls, ends }) => {
      if (expired) await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
      // `meets` is spread last, so a row with its own `times` overrides the 1.
      await platform.lever('POST /_test/rules', { path: PROFILE, times: 1, ...meets });
      // The short timeout ends a hanging call after half a second instead of the default 30.
      const call = ajaxRequest({ method: 'get', url: PROFILE, timeout: 500, once });
      expect(await outcomeOf(call)).toBe(ends);
      expect(await countOf('GET', PROFILE)).toBe(calls);
      expect(await countRefreshes()).toBe(refreshes);
    },
  );
});

test.each([
  { meets: { delayMs: 300 } },
  { meets: { delayMs: 300, status: 401 } },
  { meets: { status: 401 }, slow: TOKENS },
  { meets: { delayMs: 300, cut: true } },
])('a call that meets $meets ends when somebody else signs in', async ({ meets, slow }) => {
  const store = storeWith({ typed: { author: ANNA } });
  await platform.lever('POST /_test/rules', { path: PROFILE, times: 1, ...meets });
  // Holds the refresh itself, so that the change of person falls between the refusal and the
  // repeat.
  if (slow) await platform.lever('POST /_test/rules', { path: slow, times: 1, delayMs: 300 });
  const outcome = outcomeOf(ajaxRequest({ method: 'get', url: PROFILE }));
  // Long enough for the call to be under way, and well within the 300 ms for which an answer is
  // held.
  await wait(100);
  store.dispatch({ type: SET_CURRENT_EMAIL, payload: 'priya@example.com' });
  expect(await outcome).not.toBe(200);
  // A second request would have gone out in the name of the person who signed in next.
  expect(await countOf('GET', PROFILE)).toBe(1);
});

// Only the repeat passes through `accept`, so a 204 is returned when it comes first and thrown, as
// the same object, when it follows a failure.
test('a first answer counts whatever its success status, a repeated one with 200 and 201', async () => {
  const fail = () => Promise.reject({ response: { status: 500 } });
  const empty = { status: 204 };
  expect(await callWithRefreshTokenWrapper(async () => empty)).toBe(empty);
  const answers = [fail, async () => empty];
  // A third call would find the array empty and reject with the 500, which fails the comparison
  // with `empty`.
  await expect(callWithRefreshTokenWrapper(() => answers.shift()?.() ?? fail())).rejects.toBe(
    empty,
  );
});

/**
 * A network's own page in place of the server's answer: the status says success, but the body
 * holds no tokens.
 */
const hotelPage = { status: 200, body: '<html>Welcome to the hotel' };

test.each([{ answer: hotelPage }, { answer: { cut: true } }])(
  'a refresh that is answered with $answer first is asked for again',
  async ({ answer }) => {
    await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
    await platform.lever('POST /_test/rules', { path: TOKENS, times: 1, ...answer });
    expect(await outcomeOf(ajaxRequest({ method: 'get', url: PROFILE }))).toBe(200);
  },
);

// Here the rule has no `times`, so asking again doesn't help. The call ends with 401, but the
// stored login must survive, or a bad network would sign the person out.
test.each([
  { answer: hotelPage },
  { answer: { status: 200, body: '' } },
  { answer: { cut: true } },
])(
  'a refresh always answered with $answer leaves the stored login as it was',
  async ({ answer }) => {
    const before = await getEventGroupTokensFromStorage(7);
    await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
    await platform.lever('POST /_test/rules', { path: TOKENS, ...answer });
    expect(await outcomeOf(ajaxRequest({ method: 'get', url: PROFILE }))).toBe(401);
    expect(await getEventGroupTokensFromStorage(7)).toEqual(before);
  },
);

// The login is deleted after about 100 ms, while the refresh is held for 200. The tokens that
// arrive afterwards must not be stored, or the person would be signed in again.
test('a refresh that outlasts the login does not bring it back', async () => {
  await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
  await platform.lever('POST /_test/rules', { path: TOKENS, delayMs: 200 });
  const call = outcomeOf(ajaxRequest({ method: 'get', url: PROFILE }));
  await new Promise((resolve) => setTimeout(resolve, 100));
  await deleteCredentials();
  expect(await call).toBe(401);
  expect(await getEventGroupTokensFromStorage(7)).toBeUndefined();
});

test('right after a start calls go out with the stored login, and need no new one', async () => {
  forgetBearers();
  // All three start before any has taken up the stored login, so each finds the client without a
  // bearer. One sent without a token would be refused and repeated, and its count would be 2.
  const calls = [
    fetchSessions(77),
    sendUserActivityReport({ data: { userActivities: [] }, eventId: 77 }),
    getAssociatedSpaceAndEvents(),
  ];
  await Promise.all(calls);
  expect(await countOf('POST', '/api/v2/agenda/events/77/userSessions')).toBe(1);
  expect(await countOf('POST', '/api/v2/userProfile/activities')).toBe(1);
  expect(await countRefreshes()).toBe(0);
  // The login that was taken up must also reach this client, not just the one that `ajaxRequest`
  // uses.
  expect(eventsInstance.defaults.headers.Authorization).toBe(
    `Bearer ${(await getCurrentLogin())?.access_token}`,
  );
});

test('a call in the name of the device renews its grant, and is dropped when there is none', async () => {
  // The request is made anew for each try, so a repeat picks up the bearer that the renewal has
  // set on the client.
  const askForGroups = () =>
    callWithRefreshVerificationTokenWrapper(() => verificationInstance.get('/eventGroups'));
  forgetBearers(); // as a start begins
  expect(await outcomeOf(askForGroups())).toBe(200);
  expect(await countRefreshes()).toBe(0);
  await platform.lever('POST /_test/tokens/expire', { kind: 'device' });
  expect(await outcomeOf(askForGroups())).toBe(200);
  expect(await countRefreshes()).toBe(1);

  await deleteCredentials();
  // Awaited directly, because `outcomeOf` would turn the null into undefined. Without a grant to
  // renew, the failure is swallowed and the caller gets null instead of an error.
  expect(await askForGroups()).toBeNull();
});
