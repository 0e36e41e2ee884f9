import { keepEqual } from '@/foundation/utilities/keepEqual';

type Entry = { id: number };
type Held<Item> = Item[] | null;

/**
 * An answer in which everything that hasn't changed is the very record that the app holds already:
 * so nothing is worked out, drawn or written anew for it. The held list itself, where all is equal.
 */
export function sameWhereEqual<Item extends Entry>(answer: Item[], held: Held<Item>[]): Item[] {
  const known = new Map(held.flatMap((list) => list ?? []).map((item) => [item.id, item]));
  const items = answer.map((item) => keepEqual(known.get(item.id), item));
  const isSame = (list: Held<Item>) =>
    list?.length === items.length && list.every((item, at) => item === items[at]);
  return held.find(isSame) ?? items;
}

/** The list with newer records in the place of its own; the same list where it has none of them. */
export function latestOfEach<Item extends Entry>(list: Held<Item>, fresh: Item[]): Held<Item> {
  const latest = new Map(fresh.map((item) => [item.id, item]));
  const renew = (item: Item) => latest.get(item.id) ?? item;
  return list?.some((item) => renew(item) !== item) ? list.map(renew) : list;
}
