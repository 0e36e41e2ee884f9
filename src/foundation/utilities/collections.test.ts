/*
 * Checks the small helpers for lists, records, cents and JSON, mostly at their edges: repeated
 * keys, empty or missing values, and input that can't be converted.
 */
import {
  arrayToObj,
  castObjectValuesToStrings,
  flip,
  objToArray,
  objToFlatIds,
} from '@/foundation/utilities/collections';
import { convertToIntegerCurrency } from '@/foundation/utilities/currency';
import { safeParse, safeStringify } from '@/foundation/utilities/json';

test('of items with the same key, the last one stays', () => {
  const [first, second, third] = [{ id: 1, a: 1 }, { id: 2 }, { id: 1, a: 2 }];
  expect(arrayToObj([first, second, third], 'id')).toEqual({ 1: third, 2: second });
  // Both a and c have the value 1; c comes later and replaces a.
  expect(flip({ a: 1, b: 2, c: 1 })).toEqual({ 1: 'c', 2: 'b' });
});

// 0 counts as nothing, whereas 5 has no length and is wrapped.
test.each([
  [null, []],
  [0, []],
  [[], []],
  [{ a: 1 }, [{ a: 1 }]],
  [5, [5]],
  [
    [1, 2],
    [1, 2],
  ],
])('%j as a list is %j', (value, list) => {
  expect(objToArray(value)).toEqual(list);
});

test('no items have no list of ids', () => {
  expect(objToFlatIds([{ id: 3 }, { id: 1 }])).toEqual([3, 1]);
  expect(objToFlatIds([])).toBeUndefined();
});

test('every value becomes a text', () => {
  expect(castObjectValuesToStrings({ a: null, b: 1, c: true })).toEqual({
    a: 'null',
    b: '1',
    c: 'true',
  });
});

test('what is no JSON never fails', () => {
  // The loop makes JSON.stringify throw, while undefined makes it return undefined; both must end
  // as an empty text.
  const loop: Record<string, unknown> = {};
  loop.self = loop;
  expect([safeStringify(loop), safeStringify(undefined), safeStringify({ a: 1 })]).toEqual([
    '',
    '',
    '{"a":1}',
  ]);
  expect([safeParse('{'), safeParse('[1]')]).toEqual([null, [1]]);
});

// 10.5 cents are rounded to 11 first, hence 0.11. Zero and what is no number come back untouched.
test.each([
  [1050, 10.5],
  ['1050', 10.5],
  [10.5, 0.11],
  [0, 0],
  ['', ''],
  [undefined, undefined],
])('%s cents are %s', (cents, amount) => {
  expect(convertToIntegerCurrency(cents)).toBe(amount);
});
