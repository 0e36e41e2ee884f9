import { getRandomBytes } from 'expo-crypto';

/** Fit for keys. */
export const randomBytes = (count: number): Uint8Array => getRandomBytes(count);
