import type { Page } from 'playwright-core';
import { eventually } from './eventually';

type Items = Record<string, string>;
type Changes = Record<string, string | null>;
type Table = { table: 'plain' | 'secure'; changes?: Record<string, unknown> };

/** Runs in the page: changes a table of the app's database, and gives all that it holds then. */
async function inTable({ table, changes = {} }: Table) {
  const database = await new Promise<IDBDatabase>((resolve, reject) => {
    // Where there is none, it is made in its first version, which the app brings up to date.
    const opening = indexedDB.open('attendee-app');
    opening.onupgradeneeded = () => {
      opening.result.createObjectStore('plain');
      opening.result.createObjectStore('secure');
    };
    opening.onerror = () => reject(opening.error);
    opening.onsuccess = () => resolve(opening.result);
  });
  const entries = Object.entries(changes);
  const transaction = database.transaction(table, entries.length > 0 ? 'readwrite' : 'readonly');
  const items = transaction.objectStore(table);
  for (const [name, value] of entries) {
    if (value === null) items.delete(name);
    else items.put(value, name);
  }
  const names = items.getAllKeys();
  const values = items.getAll();
  await new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });
  database.close();
  return Object.fromEntries(names.result.map((name, at) => [name, values.result[at]]));
}

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };
type Safe = Record<string, Sealed> & { 'device-key'?: CryptoKey };

/** Runs in the page, which can use the browser's own key, though not read it. */
async function sealAll({ safe, secrets }: { safe: Safe; secrets: Changes }) {
  const algorithm = { name: 'AES-GCM', length: 256 };
  const key =
    safe['device-key'] ??
    (await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']));
  const sealed: Record<string, unknown> = { 'device-key': key };
  for (const [name, value] of Object.entries(secrets)) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = new TextEncoder().encode(value ?? '');
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
    sealed[name] = value === null ? null : { iv, data };
  }
  return sealed;
}

async function unseal({ safe, name }: { safe: Safe; name: string }) {
  const { 'device-key': key, [name]: sealed } = safe;
  if (!key || !sealed) return '';
  const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.data);
  return new TextDecoder().decode(text);
}

/** Runs in the page: whether the copy of the app's database has this plain item, too. */
async function isCopied({ name, text }: { name: string; text: string }) {
  const bucket = await navigator.storageBuckets?.open('copy');
  if (!bucket || (await bucket.indexedDB.databases()).length === 0) return false;
  const { database } = await window.openAppDatabase(bucket.indexedDB);
  const finding = database.transaction('plain').objectStore('plain').get(name);
  await new Promise((resolve) => {
    finding.onsuccess = resolve;
  });
  database.close();
  return finding.result === text;
}

/** What the app keeps in the browser, read and written beside the app. */
export class DeviceStorage {
  constructor(readonly page: Page) {}

  plain(): Promise<Items> {
    return this.page.evaluate(inTable, { table: 'plain' } as Table);
  }

  /** Writes items as they are; `null` removes one. */
  async setPlain(changes: Changes) {
    await this.page.evaluate(() => localStorage.removeItem('left-behind')); // it would land on them
    await this.page.evaluate(inTable, { table: 'plain', changes } as Table);
  }

  /** Empty when there is none. */
  async secret(name: string) {
    const safe = await this.page.evaluateHandle(inTable, { table: 'secure' } as Table);
    return this.page.evaluate(unseal, { safe, name });
  }

  /** Puts secrets where the app looks for them; `null` removes one. */
  async setSecrets(secrets: Changes) {
    const safe = await this.page.evaluateHandle(inTable, { table: 'secure' } as Table);
    const changes = await this.page.evaluateHandle(sealAll, { safe, secrets });
    await this.page.evaluate(inTable, { table: 'secure', changes } as const);
  }

  /** The plain items, once one of this name is among them. */
  waitFor(name: string): Promise<Items> {
    return eventually(async () => {
      const items = await this.plain();
      if (items[name] === undefined) throw new Error(`The app did not store ${name}`);
      return items;
    });
  }

  /** Until the copy of the database has this plain item as it is now. */
  async waitForCopy(name: string) {
    await eventually(async () => {
      const text = (await this.plain())[name];
      if (!text || !(await this.page.evaluate(isCopied, { name, text })))
        throw new Error(`${name} was not copied`);
    });
  }
}
