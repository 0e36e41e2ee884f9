/*
 * Checks that `extractWebsite` prefers `web`, falls back to `blog` when that is empty, and drops
 * the scheme.
 */
import { extractWebsite } from '@/foundation/links/website';

test.each([
  [{ web: 'https://acme.com/a', blog: 'https://blog.com' }, 'acme.com/a'],
  [{ web: '', blog: 'http://blog.com' }, 'blog.com'],
  [{ web: 'acme.com', blog: '' }, 'acme.com'],
  [{ web: '', blog: '' }, null],
])('%j shows %s', (sites, shows) => {
  expect(extractWebsite(sites)).toBe(shows);
});
