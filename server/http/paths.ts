/** `:id` and `{id}` stand for one piece of a path, `*` for any text. */
const asPattern = (path: string) =>
  path
    .replace(/[.+?^$()|[\]\\]/g, '\\$&')
    .replace(/:\w+|\{\w+\}/g, '[^/]+')
    .replaceAll('*', '.*');

export type Query = Record<string, string | string[]>;

export const readQuery = (query: URLSearchParams): Query =>
  Object.fromEntries(
    [...new Set(query.keys())].map((key) => {
      const values = query.getAll(key);
      return [key, values.length > 1 ? values : values[0]];
    }),
  );

export type CallPaths = {
  has(path: string): boolean;
  matches(wanted: string, path: string, query: Query): boolean;
};

/**
 * Finds calls by a path that a test names. The path of a call means that call alone, so
 * `/api/v2/userProfile` leaves out the calls below it. Any other text means all calls whose path
 * holds it. A query in the text has to be in the call's query too.
 */
export function callPaths(paths: string[]): CallPaths {
  const served = paths.map((path) => new RegExp(`^${asPattern(path)}$`));
  const has = (path: string) => served.some((pattern) => pattern.test(path));
  return {
    has,
    matches(wanted, path, query) {
      const [wantedPath, wantedQuery] = wanted.split('?');
      const pattern = asPattern(wantedPath);
      return (
        new RegExp(has(wantedPath) ? `^${pattern}$` : pattern).test(path) &&
        [...new URLSearchParams(wantedQuery)].every(([key, value]) =>
          [query[key]].flat().includes(value),
        )
      );
    },
  };
}
