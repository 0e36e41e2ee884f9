/**
 * Opens the device's network settings; on an iPhone, where no app may lead to them, its own page in
 * the settings. Missing in a browser.
 */
export type OpenNetworkSettings = (() => Promise<void>) | undefined;
