import { finishFirst } from '@/platform/browserDatabase/handOver';
import { read, write } from '@/platform/browserDatabase/items';
import type { SecureItems } from './types';

// A browser has no credential store. Items are encrypted with a key that lives in the
// browser's database and can be used by this origin, but never read out of it.
type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };
const table = 'secure';
const KEY = 'device-key';

async function readOrMakeKey() {
  const stored = await read<CryptoKey>(table, KEY);
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await write([{ table, key: KEY, value: made }]);
  return made;
}

let findingKey: Promise<CryptoKey> | undefined;

/** Items that are set at once don't make a key each. */
function deviceKey() {
  findingKey ??= readOrMakeKey().finally(() => {
    findingKey = undefined;
  });
  return findingKey;
}

async function unseal(name: string) {
  const [sealed, key] = await Promise.all([read<Sealed>(table, name), read<CryptoKey>(table, KEY)]);
  if (!sealed) return undefined;
  if (!key) throw new Error('The key of this browser is gone');
  const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data);
  return new TextDecoder().decode(plain);
}

async function seal(name: string, value: string) {
  const key = await deviceKey();
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(value);
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
  await write([{ table, key: name, value: { iv, data } satisfies Sealed }]);
}

export const secureItems: SecureItems = {
  get: (name) => finishFirst(unseal(name)),
  set: (name, value) => finishFirst(seal(name, value)),
  remove: (key) => write([{ table, key }]),
};
