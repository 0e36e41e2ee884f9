import { logout } from '@/foundation/identity/logout';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { secureItems } from '@/platform/secureItems';

test('a login that is renewed while its owner signs out does not stay', async () => {
  const set = secureItems.set;
  jest.spyOn(secureItems, 'set').mockImplementation(async (name, value) => {
    await new Promise((resolve) => setTimeout(resolve, 10)); // a phone takes its time
    await set(name, value);
  });
  SecureStorage.storeItem('tarvoloData', 'renewed before');
  await Promise.resolve();
  const leaving = logout();
  SecureStorage.storeItem('verificationTokenKey', 'renewed meanwhile');
  await leaving;
  await new Promise((resolve) => setTimeout(resolve, 20));

  expect(await secureItems.get('tarvoloData')).toBeUndefined();
  expect(await secureItems.get('verificationTokenKey')).toBeUndefined();
});
