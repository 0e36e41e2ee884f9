import { localPlatform } from 'tests/localPlatform';
import { forgetBearers, updateConnectionInstance, verificationInstance } from '@/api/clients';
import {
  addToEventGroupLoginCreds,
  deleteCredentials,
  getEventGroupTokensFromStorage,
  saveVerificationTokens,
  setCurrentEmail,
  setCurrentEventGroupId,
} from '@/api/credentials';
import {
  agendaRequest,
  ajaxRequest,
  callWithRefreshTokenWrapper,
  callWithRefreshVerificationTokenWrapper,
} from '@/api/requests';

const ANNA = 'anna@example.com';
const PROFILE = '/api/v2/userProfile';
const TOKENS = `${PROFILE}/oauth/token`;

const platform = localPlatform();

beforeEach(async () => {
  const { device, group } = await platform.signIn(ANNA);
  await saveVerificationTokens(device, ANNA);
  await setCurrentEmail(ANNA);
  await addToEventGroupLoginCreds(group, ANNA, null, 7);
  await setCurrentEventGroupId(7);
  updateConnectionInstance(group.access_token);
  await platform.lever('DELETE /_test/calls');
});

const countOf = async (method: string, path: string) =>
  (await platform.lever(`GET /_test/calls?method=${method}&path=${encodeURIComponent(path)}`)).body
    .count;
const countRefreshes = () => countOf('POST', `${TOKENS}?grant_type=refresh_token`);

const outcomeOf = (call: Promise<{ status: number } | null>) =>
  call.then(
    (answer) => answer?.status,
    (failure) => failure.response?.status ?? failure.code ?? failure.message,
  );

test('50 calls that meet an expired token share one refresh, the late ones too', async () => {
  await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
  await platform.lever('POST /_test/rules', { path: PROFILE, times: 20, delayMs: 300 });
  const calls = Array.from({ length: 50 }, () => ajaxRequest({ method: 'get', url: PROFILE }));
  const answers = await Promise.all(calls);
  expect(answers.map(({ status }) => status)).toEqual(Array(50).fill(200));
  expect(await countRefreshes()).toBe(1);
});

describe('one call in the name of the person', () => {
  const cases = [
    { meets: { status: 401 }, refreshes: 1, calls: 2, ends: 200 },
    { meets: { status: 403 }, refreshes: 1, calls: 2, ends: 200 },
    { meets: { status: 500 }, refreshes: 0, calls: 2, ends: 200 },
    { meets: { cut: true }, refreshes: 0, calls: 2, ends: 200 },
    { meets: { hang: true }, refreshes: 0, calls: 2, ends: 200 },
    { meets: { status: 500, times: 2 }, refreshes: 0, calls: 2, ends: 500 },
    { meets: { status: 400 }, refreshes: 0, calls: 1, ends: 400 },
    { meets: { status: 404 }, refreshes: 0, calls: 1, ends: 404 },
    { meets: { status: 503 }, refreshes: 0, calls: 1, ends: 503 },
    // One that must not come in double is repeated only when it was refused.
    { once: true, meets: { status: 401 }, refreshes: 1, calls: 2, ends: 200 },
    { once: true, meets: { status: 500 }, refreshes: 0, calls: 1, ends: 500 },
    { once: true, meets: { hang: true }, refreshes: 0, calls: 1, ends: 'ECONNABORTED' },
  ];
  test.each(cases.map((row) => ({ once: false, ...row })))(
    'that meets $meets, once: $once',
    async ({ once, meets, refreshes, calls, ends }) => {
      await platform.lever('POST /_test/rules', { path: PROFILE, times: 1, ...meets });
      const call = ajaxRequest({ method: 'get', url: PROFILE, timeout: 500, once });
      expect(await outcomeOf(call)).toBe(ends);
      expect(await countOf('GET', PROFILE)).toBe(calls);
      expect(await countRefreshes()).toBe(refreshes);
    },
  );
});

test('a first answer counts whatever its success status, a repeated one with 200 and 201', async () => {
  const fail = () => Promise.reject({ response: { status: 500 } });
  const empty = { status: 204 };
  expect(await callWithRefreshTokenWrapper(async () => empty)).toBe(empty);
  const answers = [fail, async () => empty];
  await expect(callWithRefreshTokenWrapper(() => answers.shift()?.() ?? fail())).rejects.toBe(
    empty,
  );
});

test.each([
  { answer: { status: 200, body: '<html>Welcome to the hotel' } },
  { answer: { status: 200, body: '' } },
  { answer: { cut: true } },
  { answer: { status: 400, body: { error: 'invalid_grant' } } },
])('a refresh answered with $answer leaves the stored login as it was', async ({ answer }) => {
  const before = await getEventGroupTokensFromStorage(7);
  await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
  await platform.lever('POST /_test/rules', { path: TOKENS, ...answer });
  expect(await outcomeOf(ajaxRequest({ method: 'get', url: PROFILE }))).toBe(401);
  expect(await getEventGroupTokensFromStorage(7)).toEqual(before);
});

test('a refresh that outlasts the login does not bring it back', async () => {
  await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
  await platform.lever('POST /_test/rules', { path: TOKENS, delayMs: 200 });
  const call = outcomeOf(ajaxRequest({ method: 'get', url: PROFILE }));
  await new Promise((resolve) => setTimeout(resolve, 100));
  await deleteCredentials();
  expect(await call).toBe(401);
  expect(await getEventGroupTokensFromStorage(7)).toBeUndefined();
});

test('the agenda, asked for right after a start, gets its token first', async () => {
  forgetBearers();
  const { data } = await agendaRequest<{ sessions: unknown[] }>(
    '/api/v2/agenda/events/77/userSessions',
  );
  expect(data.sessions.length).toBeGreaterThan(0);
  expect(await countOf('POST', '/api/v2/agenda/events/77/userSessions')).toBe(1);
});

test('a call in the name of the device renews its grant, and is dropped when there is none', async () => {
  const askForGroups = () =>
    callWithRefreshVerificationTokenWrapper(() => verificationInstance.get('/eventGroups'));
  expect(await outcomeOf(askForGroups())).toBe(200);
  expect(await countRefreshes()).toBe(1);

  await deleteCredentials();
  expect(await askForGroups()).toBeNull();
});
