const isTree = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/**
 * What is fresh, with each record that hasn't changed as the very one that is held: so nothing is
 * fetched, worked out, drawn or written anew for it. A field without a value counts as missing,
 * since what comes from the device's storage has lost such fields.
 */
export function keepEqual<Data>(held: unknown, fresh: Data): Data {
  if (held === fresh || !isTree(held) || !isTree(fresh)) return fresh;
  if (Array.isArray(held) !== Array.isArray(fresh)) return fresh;
  const merged: Record<string, unknown> = Array.isArray(fresh) ? ([] as never) : {};
  let isEqual = Object.keys(held).every((key) => key in fresh || held[key] === undefined);
  for (const key of Object.keys(fresh)) {
    merged[key] = keepEqual(held[key], fresh[key]);
    isEqual &&= merged[key] === held[key];
  }
  return (isEqual ? held : merged) as Data;
}
