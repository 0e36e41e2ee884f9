/** What the device says of itself. Fixed for the life of the app. */
export type Device = {
  uniqueId: string;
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
