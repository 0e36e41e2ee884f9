import { findLinks } from '@/components/browser/findLinks';

test.each([
  ['Join us at https://acme.com/a_(b)?x=1, or not.', ['https://acme.com/a_(b)?x=1']],
  ['(see http://a.org/c) and www.acme.co.uk.', ['http://a.org/c', 'www.acme.co.uk']],
  ['Jobs: acme.de/jobs! Maps: Acme.com', ['acme.de/jobs', 'Acme.com']],
  ['https://medium.com/@anna', ['https://medium.com/@anna']],
  ['Write to anna.b@acme.com', []],
  ['Node.js at 9 a.m., e.g. on a boat.It is free', []],
])('%s', (text, links) => {
  const pieces = findLinks(text);
  expect(pieces.filter((_, index) => index % 2)).toEqual(links);
  expect(pieces.join('')).toBe(text);
});

// A search that looks back from each letter would take hours for one of these.
test.each(['a.', 'a-', '()', 'www.', '.,'])('a text made to keep the search busy: %s', (piece) => {
  const text = `https://${piece.repeat(1_000_000)}`;
  expect(findLinks(text).join('')).toHaveLength(text.length);
});
