/*
 * Sends queries to a local platform as a signed-in person and counts the calls and token refreshes
 * that reach it. The tests cover which failures lead to a retry, that many callers share one
 * refresh, and that nothing is sent without a login.
 */
import { localPlatform } from 'tests/localPlatform';
import { PROFILE, signedIn } from 'tests/signedIn';
import { axiosAuthenticatedBaseQuery } from '@/api/axiosAuthenticatedBaseQuery';
import { deleteCredentials, getEventGroupTokensFromStorage } from '@/api/credentials';
import { ajaxRequest } from '@/api/requests';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { SecureStorage } from '@/foundation/storage/secureStorage';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

const platform = localPlatform();
const { countOf, countRefreshes } = signedIn(platform);

/**
 * Cuts the outcome down to what the tables compare: a name, or the status and text of the failure.
 */
const ask = async (headers?: Record<string, string>) => {
  const query = { url: PROFILE, method: 'GET', headers };
  const { data, error } = await axiosAuthenticatedBaseQuery()(query, {} as never, {});
  return error
    ? { status: error.status, says: error.data }
    : { name: (data as { firstName: string }).firstName };
};
const meet = (rule: object) => platform.lever('POST /_test/rules', { path: PROFILE, ...rule });

const anna = { name: 'Anna' };
const refused = (status: number) => ({
  status,
  says: `Request failed with status code ${status}`,
});

// A 401 brings one refresh and one more attempt; if that is refused too, the query gives up after
// 2 calls. Other failures are not repeated. The text is the error's message, not the server's
// body, and a cut call has no status, which toEqual treats like a missing key.
test.each([
  { meets: { status: 401, times: 1 }, ends: anna, calls: 2, refreshes: 1 },
  { meets: { status: 401 }, ends: refused(401), calls: 2, refreshes: 1 },
  { meets: { status: 403 }, ends: refused(403), calls: 1, refreshes: 0 },
  { meets: { status: 404, body: 'No such person' }, ends: refused(404), calls: 1, refreshes: 0 },
  { meets: { cut: true }, ends: { says: 'Network Error' }, calls: 1, refreshes: 0 },
])('a query that meets $meets', async ({ meets, ends, calls, refreshes }) => {
  await meet(meets);
  expect(await ask()).toEqual(ends);
  expect(await countOf('GET', PROFILE)).toBe(calls);
  expect(await countRefreshes()).toBe(refreshes);
});

test('queries and plain calls that meet an expired token share one refresh', async () => {
  const before = await getEventGroupTokensFromStorage(7);
  await platform.lever('POST /_test/tokens/expire', { kind: 'group' });
  // The delay keeps many calls under way at once, so their refusals overlap with the refresh.
  await meet({ times: 20, delayMs: 300 });
  const answers = await Promise.all(
    Array.from({ length: 50 }, async (_, index) => {
      // Odd calls go through the base query with a stale header, which the stored token must
      // replace; even ones go through ajaxRequest. Both kinds have to share the refresh.
      if (index % 2) return ask({ Authorization: 'Bearer of another time' });
      const { data } = await ajaxRequest<{ firstName: string }>({ method: 'get', url: PROFILE });
      return { name: data.firstName };
    }),
  );
  expect(answers).toEqual(Array(50).fill(anna));
  expect(await countRefreshes()).toBe(1);
  // Proves that the refreshed token was stored, not just used for the retries.
  expect((await getEventGroupTokensFromStorage(7))?.access_token).not.toBe(before?.access_token);
});

test('without a login nothing is sent', async () => {
  await deleteCredentials();
  expect(await ask()).toEqual({ says: 'There is no login to this event group' });
  // Stored text that breaks off in the middle of its JSON must end like no login at all.
  await SecureStorage.storeItem(AppConfig.loginCredsKey, '{"7":');
  expect(await ask()).toEqual({ says: 'There is no login to this event group' });
  expect(await countOf('GET', PROFILE)).toBe(0);
});
