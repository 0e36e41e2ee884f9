export type ItemTable = 'plain' | 'secure';
/** `turns` holds the leases: older builds, which a browser may still keep, know it by this name. */
export type Table = ItemTable | 'turns';

/** Without a value the item is removed; without a key, every item of the table. */
export type Change = { table: ItemTable; key?: string; value?: unknown };

type Opened = { database: IDBDatabase; isNew: boolean };

declare global {
  /** What the page begins before the app's code is there: see `public/index.html`. */
  interface Window {
    openAppDatabase(factory?: IDBFactory): Promise<Opened>;
    openingAppDatabase: Promise<Opened>;
    /** There as soon as it can be read. */
    appDatabase?: IDBDatabase;
    /** Absent in a page that is not to have the app. */
    appTab?: {
      /** Ends when a newer tab asks for the app. */
      wanted: Promise<void>;
      /** Ends when the older tabs have let go; with false in a browser without locks. */
      locking: Promise<boolean>;
      lock(options: LockOptions): Promise<boolean>;
      release(): void;
    };
  }
  /** Chromium keeps each bucket in files of its own. */
  interface StorageBucket {
    indexedDB: IDBFactory;
  }
  interface Navigator {
    storageBuckets?: { open(name: string): Promise<StorageBucket> };
  }
}
