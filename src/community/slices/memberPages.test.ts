/*
 * Gives takePage a list of four people, loaded as two pages of two, and checks what becomes of it
 * when another page arrives. Plain numbers serve as people and as their ids.
 */
import { NO_PAGES, takePage } from '@/community/slices/memberPages';

/**
 * The second page is the last one held, and a fifth person is still to come.
 */
const listed = { q: '', offset: 2, count: 2, total: 5 };
const first = { ...listed, offset: 0 };

// Who reads the third and fourth isn't sent back to the top without a reason.
test.each([
  { what: 'the next page', page: [4, 5], asked: { ...listed, offset: 4 }, shows: [1, 2, 3, 4, 5] },
  { what: 'the first one again', page: [1, 2], asked: first, shows: [1, 2, 3, 4] },
  { what: 'it, with somebody new', page: [9, 1], asked: first, shows: [9, 1] },
  { what: 'it, and fewer in all', page: [1, 2], asked: { ...first, total: 4 }, shows: [1, 2] },
  { what: 'that of a text', page: [1, 2], asked: { ...first, q: 'an' }, shows: [1, 2] },
  { what: 'it, wanted anew', page: [1, 2], asked: first, isRefreshing: true, shows: [1, 2] },
])('after two pages comes $what', ({ page, asked, isRefreshing = false, shows }) => {
  const held = { ...NO_PAGES, listed, isRefreshing };
  // In the row with 9, the first place no longer matches, so 2, 3 and 4 go too.
  const { people } = takePage(held, [1, 2, 3, 4], page, asked, (id) => id);
  expect(people).toEqual(shows);
});
