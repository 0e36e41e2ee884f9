/*
 * Feeds `getEventGroupSettings` three bad answers and checks that it resolves with false, reports
 * the error and never dispatches new settings. Only the 201 dispatches anything: there the fetch
 * gives nothing instead of throwing, so the offline action goes out before the error.
 */
import { localPlatform } from 'tests/localPlatform';
import { getEventGroupSettings } from '@/api/groupSettings';
import { onError } from '@/foundation/errors/onError';
import { holdStore } from '@/foundation/store/storeHandle';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));
const platform = localPlatform();

test.each([
  {
    answer: { status: 200, body: '<html>Welcome to the hotel' },
    says: 'The answer of /api/v2/mobileApp has no usable body',
    dispatches: [],
  },
  {
    answer: { status: 201, body: {} },
    says: 'The server gave no group settings',
    dispatches: ['UPDATE_APP_SETTINGS_OFFLINE'],
  },
  { answer: { status: 404 }, says: 'Request failed with status code 404', dispatches: [] },
])('settings answered with $answer leave the app as it was', async (row) => {
  const dispatched: string[] = [];
  // An empty state will do, since each row throws before the state is read.
  holdStore({
    getState: () => ({}),
    dispatch: ({ type }: { type: string }) => dispatched.push(type),
  } as never);
  await platform.lever('POST /_test/rules', { path: '/api/v2/mobileApp', ...row.answer });
  expect(await getEventGroupSettings(7)).toBe(false);
  expect(dispatched).toEqual(row.dispatches);
  // Only the last call counts, as the rows share one mock.
  expect(onError).toHaveBeenLastCalledWith({
    error: expect.objectContaining({ message: row.says }),
  });
});
