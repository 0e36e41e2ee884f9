import type { InitialState } from '@react-navigation/native';
import { PERSISTENCE_KEY } from '@/foundation/constants';
import { plainStore } from '@/foundation/storage/plainStore';
import { links } from '@/platform/links';
import { tellStorageFailure } from '@/platform/storageFailures';

/** What was damaged on the device may still be JSON. */
const isWhole = (state?: Partial<InitialState> | null): state is InitialState =>
  Array.isArray(state?.routes) &&
  state.routes.every(
    (route) => typeof route?.name === 'string' && (!route.state || isWhole(route.state)),
  );

/** What once led into a stack would lead there again, past where the person went on from there. */
const withoutWayIn = (_key: string, value: { state?: object } | null) =>
  value?.state ? { ...value, params: undefined } : value;

/** Where the person was, unless a link tells the app where to go. Never fails. */
export async function readSavedNavigation(): Promise<InitialState | undefined> {
  try {
    const [link, text] = await Promise.all([
      links.getInitialLink(),
      plainStore.getItem(PERSISTENCE_KEY),
    ]);
    const saved = link || !text ? undefined : JSON.parse(text, withoutWayIn);
    return isWhole(saved) ? saved : undefined;
  } catch {
    return undefined; // not readable: the app starts on its first screen
  }
}

/** After a failure the next change writes again. */
export const saveNavigation = (state: object) =>
  plainStore.setItem(PERSISTENCE_KEY, JSON.stringify(state)).catch(tellStorageFailure);
