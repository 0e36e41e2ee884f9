import { AppConfig } from '@/foundation/configuration/appConfig';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage } from '@/foundation/storage/secureStorage';

/** Reads a secure item. A copy that an old version left in the plain store moves over first. */
export async function readCredentialItem(name: string): Promise<string | undefined> {
  const secure = await SecureStorage.retrieveItem(name);
  if (secure) return secure;
  const plain = await plainStore.getItem(name);
  if (!plain) return undefined;
  await SecureStorage.storeItem(name, plain);
  await plainStore.removeItem(name);
  return plain;
}

export async function writeCredentialItem(name: string, value: string) {
  await SecureStorage.storeItem(name, value);
  await plainStore.removeItem(name);
}

export async function deleteCredentialItem(name: string) {
  await SecureStorage.deleteItem(name);
  await plainStore.removeItem(name);
}

/** The address with which the person is signed in, if any. */
export async function getCurrentEmail(): Promise<string | undefined> {
  try {
    return await readCredentialItem(AppConfig.currentEmailKey);
  } catch (error) {
    onError({ error, errorType: ERROR_TYPES.storageError });
    return undefined;
  }
}
