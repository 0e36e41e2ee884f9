/** What the device says of itself. Fixed for the life of the app, but for a browser's ids. */
export type Device = {
  /**
   * A phone's id is its system's. A browser, which people share, is another device for each of them;
   * without a person it gives the id that was asked for last.
   */
  getUniqueId(person?: string): string;
  /** Who is signed in now, if anybody: a browser forgets the id of whoever was before. */
  belongsTo(person?: string): void;
  /** A browser becomes another device for everybody. */
  forgetUniqueIds(): void;
  model: string;
  brand: string;
  systemName: string;
  systemVersion: string;
  isEmulator: boolean;
  hasNotch: boolean;
  /** The installed app: its version, the version with its build number, and its package. */
  appVersion: string;
  readableVersion: string;
  packageId: string;
  getUserAgent(): Promise<string>;
};
