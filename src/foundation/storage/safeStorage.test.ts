/*
 * Checks that the safe wrappers tell a kept, an absent and an unreadable item apart, and report a
 * value that JSON can't hold. Writes and reads go through `plainStore`, cleared before each test;
 * only the error report is mocked.
 */
import { onError } from '@/foundation/errors/onError';
import { plainStore } from '@/foundation/storage/plainStore';
import { asyncStorageSafeGet, asyncStorageSafeSet } from '@/foundation/storage/safeStorage';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));
beforeEach(() => plainStore.clear());

test('tells an item that was never kept from one that can not be read', async () => {
  await asyncStorageSafeSet('kept', { hosts: ['a'] });
  await plainStore.setItem('damaged', '{"hosts":');
  expect(await asyncStorageSafeGet('kept')).toEqual({ hosts: ['a'] });
  expect(await asyncStorageSafeGet('never kept')).toBeNull();
  expect(onError).not.toHaveBeenCalled();
  expect(await asyncStorageSafeGet('damaged')).toBeUndefined();
  expect(onError).toHaveBeenCalledTimes(1);
});

const loop: Record<string, unknown> = {};
loop.itself = loop;

// `JSON.stringify` throws on the loop but gives undefined for nothing, which the setter turns into
// an Error itself.
test.each([
  { what: 'a loop', value: loop },
  { what: 'nothing', value: undefined },
])('reports $what, and stores nothing', async ({ value }) => {
  await asyncStorageSafeSet('item', value);
  expect(onError).toHaveBeenCalledWith({ error: expect.any(Error) });
  expect(await plainStore.getItem('item')).toBeNull();
});
