import { localPlatform } from 'tests/localPlatform';
import { storeWith } from 'tests/storeWith';
import {
  addToEventGroupLoginCreds,
  getVerificationTokensByEmail,
  saveVerificationTokens,
  setCurrentEmail,
} from '@/api/credentials';
import {
  isEmailAssociated,
  requestDeviceByTicketVerification,
  requestDeviceVerification,
  verifyDevice,
} from '@/api/endpoints/devices';
import { getAssociatedSpaceAndEvents, getEventGroupTokens } from '@/api/endpoints/eventGroups';
import { getEventAssociationPrivacy } from '@/api/endpoints/events';
import { switchEventGroup } from '@/api/switchEventGroup';
import { toLoggableJson } from '@/foundation/errors/describeError';
import { getSaltedPassword } from '@/foundation/identity/deviceIdentity';
import { SecureStorage } from '@/foundation/storage/secureStorage';

const ANNA = 'anna@example.com';
const platform = localPlatform();

let store: ReturnType<typeof storeWith>;
beforeEach(async () => {
  await SecureStorage.cleanAllStorages();
  store = storeWith();
});

test('a new device signs in by mail and enters a group', async () => {
  const secret = getSaltedPassword(ANNA);
  expect(await isEmailAssociated('nobody@example.com')).toBe(false);
  expect(await isEmailAssociated(ANNA)).toBe(true);
  await expect(getVerificationTokensByEmail(ANNA)).rejects.toMatchObject({ status: 401 });
  expect((await requestDeviceVerification(ANNA, secret)).status).toBe(201);

  const { body: mails } = await platform.lever('GET /_test/mails');
  await verifyDevice(mails.at(-1).token);
  expect(await getVerificationTokensByEmail(ANNA)).toHaveProperty('access_token');
  await setCurrentEmail(ANNA);

  const groups = await getAssociatedSpaceAndEvents();
  expect(groups.map(({ configId }) => configId)).toContain(7);
  const tokens = await getEventGroupTokens({ email: ANNA, eventGroupId: 7 });
  if (!tokens) throw new Error('no login');
  await addToEventGroupLoginCreds(tokens, ANNA, null, 7);
  store.dispatch({ type: 'UPDATE_SEARCH_TERM', payload: 'of the last group' });
  await switchEventGroup(7);
  expect(store.getState().inbox.searchTerm).toBe('');
});

test('a ticket that is not assigned yet has a failure of its own, on the first answer only', async () => {
  const refuse = (times: number, status: number) =>
    platform.lever('POST /_test/rules', { path: '/isRegistered', times, status });
  await refuse(1, 400);
  await expect(isEmailAssociated(ANNA)).rejects.toEqual({ buyerHasUnassignedTickets: true });
  await refuse(1, 500);
  await refuse(1, 400);
  await expect(isEmailAssociated(ANNA)).rejects.toMatchObject({ status: 400 });
});

test('what a link or a person gives can not change an address', async () => {
  await isEmailAssociated('a+b&groupIds=9@example.com');
  await getEventAssociationPrivacy('77/../78?x=').catch(() => {});
  const { calls } = (await platform.lever('GET /_test/calls')).body;
  expect(
    calls.map(({ path, query }: { path: string; query: object }) => ({ path, query })),
  ).toEqual([
    {
      path: '/api/v2/userProfile/isRegistered',
      query: { email: 'a+b&groupIds=9@example.com' },
    },
    { path: '/api/v1/events/77%2F..%2F78%3Fx%3D/isPrivate', query: {} },
  ]);
});

describe('a failure tells no secret', () => {
  const secret = getSaltedPassword(ANNA);
  const enter = () => getEventGroupTokens({ email: ANNA, eventGroupId: 7 });
  const TOKENS = '/api/v2/userProfile/oauth/token';

  test.each([
    { what: 'an unknown device', run: () => getVerificationTokensByEmail(ANNA) },
    { what: 'a wrong ticket', run: () => requestDeviceByTicketVerification(ANNA, secret, '1') },
    {
      what: 'half a stored grant',
      run: async () => {
        await saveVerificationTokens({ access_token: '', refresh_token: 'r-123' }, ANNA);
        return enter();
      },
    },
    {
      what: 'half a login',
      run: async () => {
        await saveVerificationTokens({ access_token: 'a-123', refresh_token: 'r-123' }, ANNA);
        const body = { refresh_token: 'r-123', email: ANNA };
        await platform.lever('POST /_test/rules', { path: TOKENS, status: 200, body });
        return enter();
      },
    },
  ])('$what', async ({ run }) => {
    const error = await run().then(
      () => undefined,
      (failure) => failure,
    );
    expect(error).toBeInstanceOf(Error);
    const told = String(error) + toLoggableJson({ error });
    for (const hidden of [ANNA, encodeURIComponent(ANNA), secret, 'r-123', 'a-123', 'Basic ']) {
      expect(told).not.toContain(hidden);
    }
  });
});
