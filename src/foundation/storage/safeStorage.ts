import { onError } from '@/foundation/errors/onError';
import { plainStore } from '@/foundation/storage/plainStore';

/** Keeps a value as JSON. A failure is reported, and the caller goes on. */
export async function asyncStorageSafeSet(key: string, value: unknown): Promise<void> {
  try {
    const text = JSON.stringify(value);
    if (text === undefined) throw new Error(`"${key}" can't be stored as JSON`);
    await plainStore.setItem(key, text);
  } catch (error) {
    onError({ error });
  }
}

/** The kept value; null when there is none, nothing when it can't be read, which is reported. */
export async function asyncStorageSafeGet(key: string): Promise<unknown> {
  try {
    return JSON.parse((await plainStore.getItem(key)) ?? 'null');
  } catch (error) {
    onError({ error });
    return undefined;
  }
}
