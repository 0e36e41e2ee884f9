import { scheme } from '@/foundation/deepLink/scheme';
import { getSchemeAsObject, parseQueryParams } from '@/foundation/links/parseQueryParams';

test.each([
  ['', {}],
  ['tarvolo://', {}],
  ['x?a=1&a=2&a=3', { a: ['1', '2', '3'] }],
  ['x?a=&a=2', { a: '2' }],
  ['x?t=ab==', { t: 'ab' }],
  ['x?x=%20&y=a+b#end', { x: '%20', y: 'a+b#end' }],
  ['x?token=t&userId&type=verifyUser', { token: 't', userId: undefined, type: 'verifyUser' }],
  ['x?a=b?c', { a: 'b?c' }],
  ['x?constructor=1', { constructor: '1' }],
])('%s', (link, query) => {
  expect(parseQueryParams(link)).toStrictEqual(query);
});

test('getSchemeAsObject reads the app’s own links', () => {
  expect(getSchemeAsObject(scheme.schemeToAppLevelLogin)).toEqual({ type: 'appLevelLogin' });
  expect(getSchemeAsObject(scheme.scheme)).toEqual({});
});
