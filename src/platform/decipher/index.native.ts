/*
 * Decrypts in one synchronous call; being `async`, it turns an error thrown there into a rejected
 * promise.
 */
import { cbc } from '@/platform/aes';
import type { Decipher } from './types';

export const decipher: Decipher = async (data, key, iv) => cbc(key, iv).decrypt(data);
