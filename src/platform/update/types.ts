/** Brings the newest version of the app. Phones get it from their store, whose page this opens. */
export type Update = (storePage: string) => Promise<void>;
