import { inTable } from '@/platform/browserDatabase';
import type { SecureItems } from './types';

// A browser has no credential store. Items are encrypted with a key that lives in the
// browser's database and can be used by this origin, but never read out of it.
type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };
const KEY = 'device-key';

const read = <Value>(name: string) =>
  inTable<Value | undefined>('secure', 'readonly', (table) => table.get(name));

async function deviceKey(): Promise<CryptoKey> {
  const stored = await read<CryptoKey>(KEY);
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  try {
    await inTable('secure', 'readwrite', (table) => table.add(made, KEY));
    return made;
  } catch (failure) {
    const first = await read<CryptoKey>(KEY); // of another tab that was quicker
    if (!first) throw failure;
    return first;
  }
}

export const secureItems: SecureItems = {
  async get(name) {
    const [sealed, key] = await Promise.all([read<Sealed>(name), read<CryptoKey>(KEY)]);
    if (!sealed) return undefined;
    if (!key) throw new Error('The key of this browser is gone');
    const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data);
    return new TextDecoder().decode(plain);
  },
  async set(name, value) {
    const key = await deviceKey();
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value);
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
    await inTable('secure', 'readwrite', (table) => table.put({ iv, data } satisfies Sealed, name));
  },
  async remove(name) {
    await inTable('secure', 'readwrite', (table) => table.delete(name));
  },
};
