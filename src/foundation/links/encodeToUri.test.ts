import { encodeToUri } from '@/foundation/links/encodeToUri';

test('a record becomes a query in the order of its keys', () => {
  const record = {
    name: "Anna's (1)",
    id: 7,
    ids: [1],
    user: { a: 'b' },
    none: null,
    no: undefined,
  };
  expect(encodeToUri(record)).toBe(
    'id=7&ids=%5B1%5D&name=Anna%27s%20%281%29&none=null&user=%7B%22a%22%3A%22b%22%7D',
  );
});
