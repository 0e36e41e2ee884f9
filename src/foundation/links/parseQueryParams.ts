import { scheme } from '@/foundation/deepLink/scheme';
import type { DeepLinkQuery } from '@/foundation/deepLink/types';

/**
 * What stands behind the first "?" of a link. Values stay as they are written there, not decoded,
 * and end before a second "=".
 */
export function parseQueryParams(link: string) {
  const query: DeepLinkQuery = {};
  const start = link.indexOf('?');
  if (start < 0) return query;

  for (const pair of link.slice(start + 1).split('&')) {
    const [key, value] = pair.split('=') as [string, string?];
    const earlier = Object.hasOwn(query, key) ? query[key] : undefined;
    query[key] = earlier ? ([earlier, value].flat() as string[]) : value;
  }
  return query;
}

export const getSchemeAsObject = (link: string) =>
  parseQueryParams(link.replace(scheme.scheme, ''));

function decode(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value; // its "%" stands for itself
  }
}

/** The values as they were meant: a call encodes them itself. A "+" stays, as in an address. */
export const decodeQuery = (query: DeepLinkQuery): DeepLinkQuery =>
  Object.fromEntries(
    Object.entries(query).map(([key, value]) => [
      key,
      typeof value === 'string' ? decode(value) : value,
    ]),
  );
