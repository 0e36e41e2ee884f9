/*
 * Runs getEventGroupSettings against a local platform whose answers a rule can replace, and checks
 * that an unusable answer leaves the stored settings alone and that the returned boolean tells a
 * change from a repeat.
 */
import { localPlatform } from 'tests/localPlatform';
import { storeWith } from 'tests/storeWith';
import { getEventGroupSettings } from '@/events/services/groupSettings';
import { onError } from '@/foundation/errors/onError';

jest.mock('@/foundation/errors/onError', () => ({
  onError: jest.fn(),
  isUnpublishedEvent: () => false,
}));
const platform = localPlatform();

test.each([
  {
    answer: { status: 200, body: '<html>Welcome to the hotel' },
    says: 'The answer of /api/v2/mobileApp has no usable body',
  },
  { answer: { status: 201, body: {} }, says: 'The server gave no group settings' },
  { answer: { status: 404 }, says: 'Request failed with status code 404' },
])('settings answered with $answer leave the app as it was', async (row) => {
  const store = storeWith();
  const before = store.getState().eventGroupConfig;
  await platform.lever('POST /_test/rules', { path: '/api/v2/mobileApp', ...row.answer });
  expect(await getEventGroupSettings(7)).toBe(false);
  // Compared by identity, so even an equal copy written to the store would fail here.
  expect(store.getState().eventGroupConfig).toBe(before);
  const error = expect.objectContaining({ message: row.says });
  expect(onError).toHaveBeenLastCalledWith(expect.objectContaining({ error }));
});

test('settings are told as changed only once', async () => {
  const store = storeWith();
  expect(await getEventGroupSettings(7)).toBe(true);
  expect(store.getState().eventGroupConfig.eventGroupId).toBe(7);
  // The same settings come again, so the config reads the same before and after, and the result is
  // false although the fetch went well.
  expect(await getEventGroupSettings(7)).toBe(false);
});
