/*
 * Sends real client calls to a local platform that is told how to fail, then reads what crash
 * reporting was given. The tests cover which failures are reported, how a missing answer is
 * described, and what is masked in an address.
 */
import { localPlatform } from 'tests/localPlatform';
import { setConnected } from 'tests/platform/network';
import { instance, loginInstance } from '@/api/clients';
import { getVerificationTokenByDevice } from '@/api/endpoints/devices';
import { showPoorConnectivityToast } from '@/foundation/connection/poorConnectivity';
import { crashReporting } from '@/platform/crashReporting';

jest.mock('@/foundation/connection/poorConnectivity', () => ({
  showPoorConnectivityToast: jest.fn(),
}));

const platform = localPlatform();
const PROFILE = '/api/v2/userProfile';

beforeEach(() => jest.clearAllMocks());
afterEach(() => setConnected(true));

/**
 * Merges all attribute calls into one record, later ones over earlier ones, because a call without
 * an answer is described in two steps: the request, then the connection. With no calls it is
 * empty.
 */
const attributes = () =>
  Object.assign({}, ...jest.mocked(crashReporting.setAttributes).mock.calls.map(([set]) => set));

// An answer of 500 is reported with its status, while 401 and 403 are left out. A cut or hanging
// call has no answer, so it counts as a timeout and the connection is described too. The toast is
// expected just where the device is online.
test.each([
  { meets: { status: 500 }, told: { isTimeout: 'false', responseStatus: '500' } },
  { meets: { status: 401 }, told: undefined },
  { meets: { status: 403 }, told: undefined },
  {
    meets: { cut: true },
    told: { isTimeout: 'true', responseStatus: '', type: 'wifi' },
    counts: 1,
  },
  { meets: { hang: true }, told: { isTimeout: 'true', isConnected: 'true' }, counts: 1 },
  { meets: { hang: true }, online: false, told: { isTimeout: 'true', isConnected: 'false' } },
])('a call that meets $meets tells $told', async ({ meets, told, online, counts = 0 }) => {
  setConnected(online ?? true);
  await platform.lever('POST /_test/rules', { path: PROFILE, ...meets });
  // The timeout of 300 ms ends the calls that hang. The error must still reach the caller.
  await expect(instance.get(PROFILE, { timeout: 300 })).rejects.toHaveProperty('config');
  // The interceptor does not wait for its report, so the test gives it a turn of the event loop to
  // finish.
  await new Promise(setImmediate);
  if (told) expect(attributes()).toMatchObject(told);
  expect(jest.mocked(crashReporting.recordError).mock.calls.map(([, name]) => name)).toEqual(
    told ? ['networking_error'] : [],
  );
  expect(showPoorConnectivityToast).toHaveBeenCalledTimes(counts);
});

test('a call that was given up is no failure', async () => {
  await platform.lever('POST /_test/rules', { path: PROFILE, hang: true });
  const call = instance.get(PROFILE, { signal: AbortSignal.timeout(50) });
  // The signal ends the call after 50 ms as a cancellation, which the logger skips before it sets
  // any attribute.
  await expect(call).rejects.toHaveProperty('code', 'ERR_CANCELED');
  expect(attributes()).toEqual({});
});

test('the address in a report holds no secret', async () => {
  await platform.lever('POST /_test/rules', { path: `${PROFILE}/oauth/token`, status: 404 });
  const grant = getVerificationTokenByDevice({ email: 'anna@example.com', secret: 's-123' });
  await expect(grant).rejects.toHaveProperty('status', 404);
  expect(attributes().requestUrl).toBe(
    `${loginInstance.defaults.baseURL}/oauth/token?grant_type=device&username=***&password=***`,
  );

  const seats = '/api/v2/agenda/events/77/sessions/5/register';
  await platform.lever('POST /_test/rules', { path: seats, status: 500 });
  await expect(instance.put(`${seats}/1002003004`)).rejects.toHaveProperty('status', 500);
  // The last part of the path is masked, while the event and session ids stay readable. This
  // address replaces the one from the first call in the merged attributes.
  expect(attributes().requestUrl).toBe(`${instance.defaults.baseURL}${seats}/***`);
});
