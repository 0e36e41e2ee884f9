import type { Decipher } from './types';

const name = 'AES-CBC';
/** A start opens dozens of texts with the same key. */
const ownKeys = new WeakMap<Uint8Array, Promise<CryptoKey>>();

// A start waits for this, and the browser's own is many times faster than one in script.
export const decipher: Decipher = async (data, key, iv) => {
  const own =
    ownKeys.get(key) ??
    crypto.subtle.importKey('raw', key as BufferSource, name, false, ['decrypt']);
  ownKeys.set(key, own);
  return new Uint8Array(
    await crypto.subtle.decrypt({ name, iv: iv as BufferSource }, await own, data as BufferSource),
  );
};
