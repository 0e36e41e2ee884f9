import { AppConfig } from '@/foundation/configuration/appConfig';
import { base64ToBytes, bytesToBase64 } from '@/foundation/storage/base64';
import { plainStore, whenWritesGoOn } from '@/foundation/storage/plainStore';
import { cbc } from '@/platform/aes';
import { bytesToHex, hexToBytes } from '@/platform/cryptography';
import { decipher } from '@/platform/decipher';
import { device } from '@/platform/device';
import { randomBytes } from '@/platform/randomBytes';
import { secureItems } from '@/platform/secureItems';

/** The AES-256 key of this installation, and the vector that goes with it each time. */
export type StorageKeyPair = { key: Uint8Array; iv: Uint8Array };

const SEPARATOR = '!!';
const KEY_BYTES = 32;
const IV_BYTES = 16;

function readPair(text: string): StorageKeyPair {
  const [key, iv] = text.split(SEPARATOR).map(hexToBytes);
  if (key?.length !== KEY_BYTES || iv?.length !== IV_BYTES) {
    throw new Error('The storage key is damaged');
  }
  return { key, iv };
}

/** A wipe lets these land first, so that none comes in behind it. */
const writesUnderWay = new Set<Promise<void>>();

async function storeItem(name: string, value: string) {
  await whenWritesGoOn();
  const write = secureItems.set(name, value);
  writesUnderWay.add(write);
  await write.finally(() => writesUnderWay.delete(write));
}

const retrieveItem = (name: string) => secureItems.get(name);
const deleteItem = (name: string) => secureItems.remove(name);
const deleteItems = async (names: string[]) => {
  await Promise.all(names.map(deleteItem));
};

const storeAESKeyIV = ({ key, iv }: StorageKeyPair) =>
  storeItem(AppConfig.storageEncryptionKey, bytesToHex(key) + SEPARATOR + bytesToHex(iv));

/** The pair of this installation, made and stored on first use. */
async function retrieveAESKeyIV(): Promise<StorageKeyPair> {
  const stored = await retrieveItem(AppConfig.storageEncryptionKey);
  if (stored) return readPair(stored);
  const pair = { key: randomBytes(KEY_BYTES), iv: randomBytes(IV_BYTES) };
  await storeAESKeyIV(pair);
  return pair;
}

const encrypt = (text: string, { key, iv }: StorageKeyPair) =>
  bytesToBase64(cbc(key, iv).encrypt(new TextEncoder().encode(text)));

const decrypt = async (text: string, { key, iv }: StorageKeyPair) =>
  new TextDecoder('utf-8', { fatal: true }).decode(await decipher(base64ToBytes(text), key, iv));

/** Removes every secure item, then every plain one. */
async function cleanAllStorages() {
  // The server lets a device that it knows in by the address alone.
  device.forgetUniqueIds();
  await Promise.allSettled(writesUnderWay);
  await deleteItems([
    AppConfig.loginCredsKey,
    AppConfig.currentEmailKey,
    AppConfig.verificationTokenKey,
    AppConfig.currentEventGroup,
    AppConfig.storageEncryptionKey,
  ]);
  await plainStore.clear();
}

/** Everything secret that the app keeps goes through here. Failures reach the caller. */
export const SecureStorage = {
  storeItem,
  retrieveItem,
  deleteItem,
  deleteItems,
  storeAESKeyIV,
  retrieveAESKeyIV,
  encrypt,
  decrypt,
  cleanAllStorages,
};
