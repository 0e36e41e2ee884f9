/** What the device says of itself. Fixed for the life of the app, but for a browser's id. */
export type Device = {
  uniqueId: string;
  /** A browser, which people share, becomes another device. A phone's id is its system's. */
  forgetUniqueId(): void;
  model: string;
  brand: string;
  systemName: string;
  systemVersion: string;
  isEmulator: boolean;
  hasNotch: boolean;
  /** Points; 0 where the system draws none over the app. */
  statusBarHeight: number;
  /** The installed app: its version, the version with its build number, and its package. */
  appVersion: string;
  readableVersion: string;
  packageId: string;
  getUserAgent(): Promise<string>;
};
