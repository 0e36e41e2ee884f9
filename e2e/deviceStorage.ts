/*
 * Works on the app's IndexedDB from inside the page, so the page must already be at the app's
 * origin. One store holds plain strings by name; the other holds an encryption key and, beside it,
 * the secrets sealed with that key. Only writing secrets can set up the database, and the other
 * methods need its stores to exist. Each call opens its own connection, and nothing is remembered
 * between calls.
 */
import type { Page } from 'playwright-core';

type Items = Record<string, string>;

/** What the app keeps in the browser, read and written beside the app. */
export class DeviceStorage {
  constructor(private readonly page: Page) {}

  async plain(): Promise<Items> {
    return this.page.evaluate(
      () =>
        new Promise<Items>((resolve, reject) => {
          const opening = indexedDB.open('attendee-app');
          opening.onerror = () => reject(opening.error);
          opening.onsuccess = () => {
            const table = opening.result.transaction('plain').objectStore('plain');
            const keys = table.getAllKeys();
            const values = table.getAll();
            // Requests of one transaction finish in order, so the keys have come by the time the
            // values do. Both are sorted by key, which lets the position pair them.
            values.onsuccess = () => {
              opening.result.close();
              resolve(Object.fromEntries(keys.result.map((key, at) => [key, values.result[at]])));
            };
          };
        }),
    );
  }

  /** Writes items as they are; `null` removes one. */
  async setPlain(items: Record<string, string | null>) {
    await this.page.evaluate(
      (entries) =>
        new Promise<void>((resolve, reject) => {
          const opening = indexedDB.open('attendee-app');
          opening.onerror = () => reject(opening.error);
          opening.onsuccess = () => {
            // All entries share one transaction, so either all the changes are kept or none.
            const writing = opening.result.transaction('plain', 'readwrite');
            for (const [key, value] of Object.entries(entries)) {
              if (value === null) writing.objectStore('plain').delete(key);
              else writing.objectStore('plain').put(value, key);
            }
            // Waits for the whole transaction and not for single requests, so what was written is
            // there for whoever reads next.
            writing.oncomplete = () => {
              opening.result.close();
              resolve();
            };
          };
        }),
      items,
    );
  }

  /** Puts secrets where the app looks for them, sealed with the browser's own key. */
  async setSecrets(secrets: Items) {
    await this.page.evaluate(async (items) => {
      const database = await new Promise<IDBDatabase>((resolve, reject) => {
        const opening = indexedDB.open('attendee-app', 1);
        // Runs only if there is no database yet; one that already has version 1 keeps its stores
        // and items.
        opening.onupgradeneeded = () => {
          opening.result.createObjectStore('plain');
          opening.result.createObjectStore('secure');
        };
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () => resolve(opening.result);
      });
      const algorithm = { name: 'AES-GCM', length: 256 };
      // Every call makes a new key that replaces the stored one. Secrets sealed by an earlier call
      // can't be opened after that, so those needed together belong in one call. The key can't be
      // exported, yet IndexedDB can store it as it is.
      const key = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
      const sealed: [string, object][] = [['device-key', key]];
      for (const [name, value] of Object.entries(items)) {
        // AES-GCM must not use an iv twice with the same key, so each secret gets its own. It is
        // stored with the data because decrypting needs it.
        const iv = crypto.getRandomValues(new Uint8Array(12));
        const text = new TextEncoder().encode(value);
        const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text);
        sealed.push([name, { iv, data }]);
      }
      // Opened only after all the encrypting: a transaction ends by itself when it has no requests
      // left, which awaiting `crypto` in between would cause.
      await new Promise<void>((resolve) => {
        const writing = database.transaction('secure', 'readwrite');
        for (const [name, value] of sealed) writing.objectStore('secure').put(value, name);
        writing.oncomplete = () => resolve();
      });
      database.close();
    }, secrets);
  }

  /** A secret, opened with the browser's own key: the page can use it, though not read it. */
  async secret(name: string): Promise<string> {
    return this.page.evaluate(async (item) => {
      const table = await new Promise<IDBObjectStore>((resolve, reject) => {
        const opening = indexedDB.open('attendee-app');
        opening.onerror = () => reject(opening.error);
        opening.onsuccess = () =>
          resolve(opening.result.transaction('secure').objectStore('secure'));
      });
      const read = (key: string) =>
        new Promise<any>((resolve) => {
          const request = table.get(key);
          request.onsuccess = () => resolve(request.result);
        });
      // Both reads are requested at once, while the transaction is still open.
      const [key, sealed] = await Promise.all([read('device-key'), read(item)]);
      // A name that isn't stored gives an empty string and no error.
      if (!sealed) return '';
      const text = await crypto.subtle.decrypt(
        { name: 'AES-GCM', iv: sealed.iv },
        key,
        sealed.data,
      );
      return new TextDecoder().decode(text);
    }, name);
  }

  /** The plain items, once one of this name is among them. */
  async waitFor(name: string): Promise<Items> {
    // Fifty tries with 100 ms between them make about five seconds, plus the time for reading. An
    // item that is an empty string counts as stored.
    for (let tries = 0; tries < 50; tries += 1) {
      const items = await this.plain();
      if (items[name] !== undefined) return items;
      await this.page.waitForTimeout(100);
    }
    throw new Error(`The app did not store ${name}`);
  }
}
