/*
 * Checks `maskSecrets` inside nested arrays: `primaryEmail` is masked whole because of its name,
 * `bio` just where the text looks like an address.
 */
import { maskSecrets } from '@/foundation/logging/masks';

test('a record is told without what stands under a secret name, or looks like a mail address', () => {
  const search = {
    criteria: [{ field: 'EMAIL', value: 'anna@example.com' }],
    users: [{ id: 5, primaryEmail: 'a', bio: 'Write to anna@example.com' }],
  };
  expect(maskSecrets(search)).toEqual({
    criteria: [{ field: 'EMAIL', value: '***' }],
    users: [{ id: 5, primaryEmail: '***', bio: 'Write to ***' }],
  });
});
