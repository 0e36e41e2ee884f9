import { withIds, withRecords } from '@/app/store/agendaLists';
import { comesBack, isQueryCache, isSealed, type SliceName } from '@/app/store/keptSlices';
import { putTogether, takeApart } from '@/app/store/longLists';
import { type Fields, isRecord } from '@/app/store/storedFields';
import { SecureStorage, type StorageKeyPair } from '@/foundation/storage/secureStorage';
import { keepEqual } from '@/foundation/utilities/keepEqual';
import { compactJSON } from '@/platform/compactJSON';

/** Texts by the names of their items. */
export type StoredItems = Record<string, string>;

/** In place of a piece that nothing needs any more: one transaction can write, but not remove. */
const EMPTIED = '';

// The record "root" holds the version; each slice stands beside it as an item of its own, so
// that a change costs no more than the slices that changed.
export const RECORD = 'root';
export const itemOf = (name: SliceName) => `${RECORD}/${name}`;
const pieceOf = (name: SliceName, at: number) => `${itemOf(name)}/${at}`;
/** Of these items those that hold pieces of the slice. */
const piecesOf = (name: SliceName, items: string[]) =>
  items.filter((item) => item.startsWith(`${itemOf(name)}/`));

/** Each query's last good answer. Requests since, and listeners, mean nothing to a later run. */
function finishedQueries(cache: Fields): Fields {
  if (!isRecord(cache.queries)) return cache;
  const queries = Object.entries(cache.queries).flatMap(([key, query]) =>
    isRecord(query) && query.data !== undefined
      ? [[key, { ...query, status: 'fulfilled', error: undefined }]]
      : [],
  );
  return {
    ...cache,
    queries: Object.fromEntries(queries),
    mutations: {},
    subscriptions: {},
    config: {},
  };
}

/** What of a slice is worth writing, by field. */
function lastingFields(slice: Fields, name: SliceName) {
  const fields = Object.entries(slice).filter(([field, held]) => comesBack(name, field, held));
  return Object.fromEntries(fields);
}

/** Of a query only the answer counts, not when it came. */
function answersIn({ queries = {} }: Fields) {
  const answers = Object.entries(queries as Record<string, { data?: unknown }>);
  return Object.fromEntries(
    answers.flatMap(([key, { data }]) => (data === undefined ? [] : [[key, data]])),
  );
}

/** Whether a slice has to be written again. Much of what comes from the server comes as it was. */
export function hasNews(name: SliceName, now: Fields, before?: Fields) {
  if (!before) return true;
  const worthWriting = isQueryCache(name) ? answersIn : lastingFields;
  const written = worthWriting(before, name);
  return keepEqual(written, worthWriting(now, name)) !== written;
}

/**
 * The items of a slice that have changed since `before`. Without it, what the device held of the
 * slice when the app started makes room: `found` names all items of then.
 */
export function toItems(
  name: SliceName,
  slice: Fields,
  pair: StorageKeyPair,
  before: Fields | undefined,
  found: string[],
) {
  const toText = (value: unknown) =>
    isSealed(name)
      ? JSON.stringify({ encrypted: SecureStorage.encrypt(JSON.stringify(value), pair) })
      : compactJSON(value);
  if (isQueryCache(name)) return { [itemOf(name)]: toText(finishedQueries(slice)) };
  const lasting = lastingFields(slice, name);
  const slim = name === 'agenda' ? withIds(lasting) : lasting;
  const { rest, fresh, surplus } = takeApart(name, slim, before);
  const outdated = before ? surplus.map((at) => pieceOf(name, at)) : piecesOf(name, found);
  return {
    [itemOf(name)]: toText(rest),
    ...Object.fromEntries(outdated.map((item) => [item, EMPTIED])),
    ...Object.fromEntries(fresh.map(({ at, records }) => [pieceOf(name, at), toText(records)])),
  };
}

/** Fails when the slice, or a piece of it, can't be read. */
export async function fromItems(
  name: SliceName,
  items: StoredItems,
  pair: StorageKeyPair,
): Promise<Fields> {
  /** What was stored before its slice was sealed still opens. */
  async function open(item: string) {
    const held = JSON.parse(items[item]);
    if (!isSealed(name) || !held?.encrypted) return held;
    return JSON.parse(await SecureStorage.decrypt(held.encrypted, pair));
  }
  const names = piecesOf(name, Object.keys(items)).filter((item) => items[item] !== EMPTIED);
  const [slice, ...pieces] = await Promise.all([itemOf(name), ...names].map(open));
  if (!isRecord(slice)) throw new Error(`The stored slice ${name} is damaged`);
  if (isQueryCache(name)) return finishedQueries(slice);
  const byName = new Map(names.map((item, at) => [item, pieces[at]]));
  const whole = putTogether(name, slice, (at) => byName.get(pieceOf(name, at)));
  return name === 'agenda' ? withRecords(whole) : whole;
}
