import { localPlatform } from 'tests/localPlatform';
import { ANNA, PROFILE, signedIn, TOKENS } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { forgetBearers } from '@/api/clients';
import {
  addToEventGroupLoginCreds,
  deleteCredentials,
  getCurrentLogin,
  getVerificationTokensByEmailFromStorage,
  saveVerificationTokens,
  setCurrentEmail,
} from '@/api/credentials';
import { getAssociatedSpaceAndEvents } from '@/api/endpoints/eventGroups';
import { getUserProfile, getUserSettings } from '@/api/endpoints/profiles';
import { switchEventGroup } from '@/api/switchEventGroup';
import { refreshTokenRequest } from '@/api/tokenRefresh';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { GET_EVENT_GROUPS_ONLINE } from '@/foundation/store/actionTypes';

const platform = localPlatform();
const { countOf } = signedIn(platform);

const grant = (type: string) => `${TOKENS}?grant_type=${type}`;
const answerWith = (path: string, answer: object) =>
  platform.lever('POST /_test/rules', { path, ...answer });
const stored = () =>
  Promise.all([
    getCurrentEmail(),
    getCurrentLogin(),
    getVerificationTokensByEmailFromStorage(ANNA),
  ]);

/** Calls in the name of the person in their group, and of their device. */
async function makeCalls() {
  const calls = [getUserProfile(), getUserProfile(), getAssociatedSpaceAndEvents()];
  return (await Promise.allSettled(calls)).map(({ status }) => status === 'fulfilled');
}

let store: ReturnType<typeof storeWith>;
const isToldToSignIn = () => store.getState().appLevelLogin.isInvalidVerificationToken;

beforeEach(async () => {
  store = storeWith();
  forgetBearers();
  await platform.lever('POST /_test/devices/confirm', { email: ANNA, always: true });
  for (const kind of ['group', 'refresh']) {
    await platform.lever('POST /_test/tokens/expire', { kind });
  }
});

test.each([
  { have: 'are refused', tokens: undefined },
  { have: 'are missing', tokens: { access_token: 'old' } },
])('logins whose refresh tokens $have are replaced, once', async ({ tokens }) => {
  if (tokens) await saveVerificationTokens(tokens, ANNA);
  if (tokens) await addToEventGroupLoginCreds(tokens, ANNA, null, 7);
  expect(await makeCalls()).toEqual([true, true, true]);
  forgetBearers(); // the next start
  expect(await makeCalls()).toEqual([true, true, true]);
  expect(await countOf('POST', grant('device'))).toBe(1);
  expect(await countOf('POST', grant('user_event_group'))).toBe(1);
  expect(isToldToSignIn()).toBe(false);
});

test.each(['{"7":{"access_to', 'null', '{}'])(
  'logins of which %s is left are replaced',
  async (left) => {
    await SecureStorage.storeItem(AppConfig.loginCredsKey, left);
    expect(await makeCalls()).toEqual([true, true, true]);
    expect(await getCurrentLogin()).toMatchObject({ email: ANNA, eventGroupId: '7' });
    expect(isToldToSignIn()).toBe(false);
  },
);

test.each([
  { type: 'device', answer: { status: 401 } },
  { type: 'device', answer: { status: 400, body: { error: 'invalid_grant' } } },
  { type: 'user_event_group', answer: { status: 401 } },
])('a $type grant that is refused too, with $answer, signs out', async ({ type, answer }) => {
  await answerWith(grant(type), answer);
  await makeCalls();
  expect(await stored()).toEqual([undefined, undefined, undefined]);
  expect(isToldToSignIn()).toBe(true);
});

describe.each(['refresh_token', 'device', 'user_event_group'])('at the %s grant', (type) => {
  const page = '<html>Welcome to the hotel';
  test.each([
    { cut: true },
    { status: 500 },
    { status: 503 },
    { status: 429 },
    { status: 403 },
    { status: 400, body: { error: 'busy' } },
    { status: 200, body: page },
    { status: 401, body: page },
  ])('%j signs nobody out, and a later call gets through', async (answer) => {
    const login = await getCurrentLogin();
    await answerWith(grant(type), answer);
    await expect(getUserProfile()).rejects.toMatchObject({ config: { url: PROFILE } });
    expect(await stored()).toEqual([ANNA, login, expect.anything()]);
    expect(isToldToSignIn()).toBe(false);

    await platform.lever('DELETE /_test/rules');
    expect(await makeCalls()).toEqual([true, true, true]);
  });
});

test('a login is renewed once, whether it is asked for as the current one or by its group', async () => {
  await Promise.all([refreshTokenRequest(), refreshTokenRequest(7), refreshTokenRequest('7')]);
  expect(await countOf('POST', grant('user_event_group'))).toBe(1);
});

test('a renewal in the group that was left does not stand in for one in the next', async () => {
  await addToEventGroupLoginCreds({ access_token: 'old' }, ANNA, null, 12);
  await answerWith(`${TOKENS}?event_group=7`, { delayMs: 300 });
  const left = refreshTokenRequest();
  await switchEventGroup(12);
  await expect(getUserProfile()).resolves.toMatchObject({ primaryEmail: ANNA });
  await left;
});

describe('before the first event, calls take a login to one of the person’s groups', () => {
  beforeEach(async () => {
    const grant = await getVerificationTokensByEmailFromStorage(ANNA);
    if (!grant) throw new Error('no grant');
    await deleteCredentials(undefined, false);
    await saveVerificationTokens(grant, ANNA);
    await setCurrentEmail(ANNA);
    const eventGroups = await getAssociatedSpaceAndEvents();
    store.dispatch({ type: GET_EVENT_GROUPS_ONLINE, payload: { eventGroups } });
  });

  test('which is made for them, kept, and renewed', async () => {
    await expect(getUserSettings()).resolves.toHaveProperty('notificationsPush');
    forgetBearers(); // the next start
    await getUserSettings();
    expect(await countOf('POST', grant('user_event_group'))).toBe(1);

    await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
    await expect(getUserSettings()).resolves.toHaveProperty('notificationsPush');
  });

  test('whose refusal signs nobody out', async () => {
    await getUserSettings();
    for (const kind of ['group', 'refresh'])
      await platform.lever('POST /_test/tokens/expire', { kind });
    await answerWith(grant('user_event_group'), { status: 401 });
    await expect(getUserSettings()).rejects.toThrow('401');
    expect(await getCurrentEmail()).toBe(ANNA);
    expect(isToldToSignIn()).toBe(false);
  });
});
