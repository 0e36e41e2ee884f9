/*
 * Checks the two ways to complete an address. `addUrlPrefix` moves http to https except on a local
 * platform, while `toWebAddress` keeps a typed http or https and throws on another scheme.
 */
import { addUrlPrefix, toWebAddress } from '@/foundation/links/webAddress';

test.each([
  ['', ''],
  ['acme.com', 'https://acme.com'],
  ['http://acme.com/?to=http://b.com', 'https://acme.com/?to=http://b.com'],
  ['https://acme.com', 'https://acme.com'],
  ['http://127.0.0.1:8080/page', 'http://127.0.0.1:8080/page'],
  ['http://localhost.acme.com/', 'https://localhost.acme.com/'],
  ['HTTP://acme.com', 'https://HTTP://acme.com'],
])('a page inside the app at "%s" is opened at "%s"', (address, opened) => {
  expect(addUrlPrefix(address)).toBe(opened);
});

// "acme.com:8080" isn't taken for a scheme, since the pattern for one allows no dot before the
// colon.
test.each([
  ['facebook.com/anna', 'https://facebook.com/anna'],
  [' http://acme.com:8080/anna ', 'http://acme.com:8080/anna'],
  ['HTTPS://acme.com', 'HTTPS://acme.com'],
  ['acme.com:8080/anna', 'https://acme.com:8080/anna'],
])('"%s", typed by a person, leads to %s', (typed, opened) => {
  expect(toWebAddress(typed)).toBe(opened);
});

test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'tel:+4912345',
  'intent://scan/#Intent;end',
])('%s is no web address', (typed) => {
  expect(() => toWebAddress(typed)).toThrow();
});
