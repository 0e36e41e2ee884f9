/*
 * Checks that the compact JSON parses back to the same value, and that it is pure ASCII unless
 * wide characters make up much of the text.
 */
import { compactJSON } from './index.web';

test.each([
  ['a dash and an emoji among letters', `Tea – and 🎉 cake, ${'and more of it '.repeat(9)}`, true],
  ['another script', 'Открытие конференции 🎉', false],
  ['what JSON escapes itself', 'a "quote", a \\ and half an emoji: \ud83c', true],
])('%s comes back as it was', (_, title, isNarrow) => {
  const stored = compactJSON([{ id: 1, title }]);
  expect(JSON.parse(stored)).toEqual([{ id: 1, title }]);
  expect(/^[\0-\x7f]*$/.test(stored)).toBe(isNarrow);
});
