import type { Decipher } from './types';

// A start waits for this, and the browser's own is many times faster than one in script.
export const decipher: Decipher = async (data, key, iv) => {
  const name = 'AES-CBC';
  const own = await crypto.subtle.importKey('raw', key as BufferSource, name, false, ['decrypt']);
  return new Uint8Array(
    await crypto.subtle.decrypt({ name, iv: iv as BufferSource }, own, data as BufferSource),
  );
};
