/** Opens the device's network settings. Missing where an app can't. */
export type OpenNetworkSettings = (() => Promise<void>) | undefined;
