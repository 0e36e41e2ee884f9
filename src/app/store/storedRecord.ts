import { keptNames, type SliceName } from '@/app/store/keptSlices';
import { migrate } from '@/app/store/migration';
import { type Fields, readFields } from '@/app/store/storedFields';
import { fromItems, itemOf, RECORD, type StoredItems, toItems } from '@/app/store/storedSlice';
import type { RootState } from '@/app/store/types';
import { plainStore } from '@/foundation/storage/plainStore';
import type { StorageKeyPair } from '@/foundation/storage/secureStorage';

export type StoredState = Partial<RootState>;

/**
 * Goes up when the schema of a stored record promises more than before, or when all slices are to be
 * written in a new form.
 */
const VERSION = 4;

export const readStoredItems = (): Promise<StoredItems> => plainStore.getItems(RECORD);

/** Before version 1 these records meant something else. */
function migrateFirst({ appSettings, matchingCommunity, ...others }: Record<string, Fields>) {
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

/** Before version 4 it was not said which page the list of people ends with. */
function withListedPeople(state: StoredState): StoredState {
  const { people } = state;
  if (!people?.meta) return state;
  const { number = 0, size: count = 0, totalElements: total = 0 } = people.meta;
  const listed = { q: '', offset: number * count, count, total };
  return { ...state, people: { ...people, listed } };
}

/** Brings what an earlier version left into the form that this one expects. */
export function repair(slices: Record<string, Fields>, version: number): StoredState {
  const state = migrate(version >= 1 ? slices : migrateFirst(slices));
  return version >= 4 ? state : withListedPeople(state);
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
  return { isCurrent: false, damaged, state: repair(slices, version) };
}

/**
 * Writes these slices: all of them, or none when the app is killed meanwhile. `before` is what was
 * written last, where that is known, and `found` names the items that the app started with.
 */
export function writeSlices(
  state: RootState,
  names: SliceName[],
  pair: StorageKeyPair,
  before: StoredState = {},
  found: string[] = [],
) {
  const items = names.map((name) =>
    toItems(name, state[name] as Fields, pair, before[name] as Fields | undefined, found),
  );
  return plainStore.setItems({
    ...Object.assign({}, ...items),
    [RECORD]: JSON.stringify({ version: VERSION }),
  });
}
