/*
 * Checks that keepEqual gives back the held object itself when the fresh data says the same, and
 * otherwise the fresh data with its unchanged parts still the held ones.
 */
import { keepEqual } from '@/foundation/utilities/keepEqual';

const talk = () => ({ id: 1, tags: ['sea'], room: { name: 'Quay', floor: undefined } });
/**
 * The round through JSON drops the undefined floor, yet the result must still count as equal to a
 * new talk.
 */
const stored = <Data>(data: Data): Data => JSON.parse(JSON.stringify(data));

test.each([
  ['the same again', [talk(), talk()], [talk(), talk()]],
  ['what the storage gave back', stored(talk()), talk()],
  ['an empty list', { seats: [] }, { seats: [] }],
])('%s stays as it is held', (_, held, fresh) => {
  expect(keepEqual(held, fresh)).toBe(held);
});

test.each([
  ['a shorter list', ['sea', 'sky'], ['sea']],
  ['a longer one', ['sea'], ['sea', 'sky']],
  ['a field that has gone', { id: 1, room: 'Quay' }, { id: 1 }],
  ['one that was emptied', { id: 1, room: 'Quay' }, { id: 1, room: undefined }],
  ['a list where a record was', { 0: 'sea' }, ['sea']],
  ['nothing where something was', { id: 1 }, null],
])('%s is taken', (_, held, fresh) => {
  // The strict comparison tells a field that is undefined from one that is missing.
  expect(keepEqual<unknown>(held, fresh)).toStrictEqual(fresh);
});

test('beside a change the rest is kept', () => {
  const held = [talk(), talk()];
  const fresh = keepEqual(held, [talk(), { ...talk(), tags: ['sky'] }]);
  expect(fresh[0]).toBe(held[0]);
  expect(fresh[1].room).toBe(held[1].room);
  expect(fresh[1].tags).toEqual(['sky']);
});
