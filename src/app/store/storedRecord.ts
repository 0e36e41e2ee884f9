import {
  isQueryCache,
  isSealed,
  isSecret,
  keptNames,
  type SliceName,
} from '@/app/store/keptSlices';
import { putTogether, takeApart } from '@/app/store/longLists';
import { type Fields, isRecord, readFields } from '@/app/store/storedFields';
import type { RootState } from '@/app/store/types';
import { toPresentVersion } from '@/app/store/uncheckedRecords';
import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage, type StorageKeyPair } from '@/foundation/storage/secureStorage';

export type StoredState = Partial<RootState>;
/** Texts by the names of their items. */
export type StoredItems = Record<string, string>;

// The record "root" holds the version; each slice stands beside it as an item of its own, so
// that a change costs no more than the slices that changed.
const RECORD = 'root';
/** Goes up when the schema of a stored record promises more than before. */
const VERSION = 3;
const itemOf = (name: SliceName) => `${RECORD}/${name}`;
const pieceOf = (name: SliceName, at: number) => `${itemOf(name)}/${at}`;

export const readStoredItems = (): Promise<StoredItems> => plainStore.getItems(RECORD);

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

/** The items of a slice, of which its long list needs only those that have changed. */
function toItems(name: SliceName, slice: Fields, before: Fields | undefined, pair: StorageKeyPair) {
  const { rest, pieces } = takeApart(name, slice, before);
  const fields = Object.entries(rest).filter(([field]) => !isSecret(name, field));
  const stored = Object.fromEntries(fields);
  const text = JSON.stringify(isQueryCache(name) ? finishedQueries(stored) : stored);
  return {
    ...Object.fromEntries(pieces.map((piece) => [pieceOf(name, piece.at), piece.text])),
    [itemOf(name)]: isSealed(name)
      ? JSON.stringify({ encrypted: SecureStorage.encrypt(text, pair) })
      : text,
  };
}

async function fromItems(
  name: SliceName,
  items: StoredItems,
  pair: StorageKeyPair,
): Promise<Fields> {
  let slice = JSON.parse(items[itemOf(name)]);
  // A slice that was stored before it was sealed still opens.
  if (isSealed(name) && slice?.encrypted) {
    slice = JSON.parse(await SecureStorage.decrypt(slice.encrypted, pair));
  }
  if (!isRecord(slice)) throw new Error(`The stored slice ${name} is damaged`);
  if (isQueryCache(name)) return finishedQueries(slice);
  return putTogether(name, slice, (at) => items[pieceOf(name, at)]);
}

/** Before version 1 these records meant something else. */
function toFirstVersion({ appSettings, matchingCommunity, ...others }: Record<string, Fields>) {
  return {
    ...others,
    ...(appSettings && { appSettings: { ...appSettings, visitedEvents: {} } }),
    ...(matchingCommunity && {
      matchingCommunity: {
        ...matchingCommunity,
        userInterestsShownEvents: {},
        imageUploadPromoShownEvents: {},
      },
    }),
  };
}

/**
 * What an earlier run left, or nothing; whether the record is of the current version, and which
 * fields were damaged. Fails when a slice can't be read.
 */
export async function readState(items: StoredItems, pair: StorageKeyPair, initial: RootState) {
  const found = keptNames.filter((name) => items[itemOf(name)] !== undefined);
  if (found.length === 0) return undefined;
  const damaged: string[] = [];
  const slices = Object.fromEntries(
    await Promise.all(
      found.map(async (name) => {
        const slice = await fromItems(name, items, pair);
        return [name, readFields(name, slice, initial[name] as Fields, damaged)];
      }),
    ),
  );
  const version = items[RECORD] === undefined ? 0 : JSON.parse(items[RECORD]).version;
  if (version >= VERSION) return { isCurrent: true, damaged, state: slices as StoredState };
  return {
    isCurrent: false,
    damaged,
    state: toPresentVersion(version >= 1 ? slices : toFirstVersion(slices)),
  };
}

/**
 * Writes these slices: all of them, or none when the app is killed meanwhile. `before` is what was
 * written last, where that is known.
 */
export function writeSlices(
  state: RootState,
  names: SliceName[],
  pair: StorageKeyPair,
  before: StoredState = {},
) {
  const items = names.map((name) =>
    toItems(name, state[name] as Fields, before[name] as Fields | undefined, pair),
  );
  return plainStore.setItems({
    ...Object.assign({}, ...items),
    [RECORD]: JSON.stringify({ version: VERSION }),
  });
}
