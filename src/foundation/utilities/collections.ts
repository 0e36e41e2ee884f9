/** The items by what they hold under a key. Of several alike, the last one stays. */
export const arrayToObj = <Item extends object>(
  list: Item[],
  key: keyof Item,
): Record<string, Item> => Object.fromEntries(list.map((item) => [item[key], item]));

/** A lone value becomes a list of one, and nothing an empty list. */
export function objToArray(value: unknown) {
  const { length } = Object(value) as { length?: number };
  if (!value || length === 0) return [];
  return length ? value : [value];
}

export const objToFlatIds = <Id>(list?: { id: Id }[] | null) =>
  list?.length ? list.map(({ id }) => id) : undefined;

/** Keys become values, and values keys. */
export const flip = (record: Record<string, string | number>): Record<string, string> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [value, key]));

export const castObjectValuesToStrings = (record: object): Record<string, string> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, String(value)]));
