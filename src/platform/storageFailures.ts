/** As a browser says it, and as SQLite does on a phone. */
export const isDiskFull = (failure: unknown) =>
  failure instanceof Error &&
  /QuotaExceeded|disk is full|no.space/i.test(`${failure.name} ${failure.message}`);

type Listener = (failure: unknown) => void;

/** The first of each kind: what fails once mostly fails at each write. */
const failures = new Map<string, unknown>();
const listeners = new Set<Listener>();

/** For a failure of the device's storage after which the app goes on. */
export function tellStorageFailure(failure: unknown) {
  const kind = isDiskFull(failure) ? 'full' : String(failure);
  if (failures.has(kind)) return;
  failures.set(kind, failure);
  for (const listener of listeners) listener(failure);
}

/** Tells of those before it, too. Returns the way to stop. */
export function onStorageFailure(listener: Listener) {
  listeners.add(listener);
  for (const failure of failures.values()) listener(failure);
  return () => void listeners.delete(listener);
}
