import settings from 'build-settings';
import { bytesToHex } from '@/platform/cryptography';
import type { Device } from './types';

const UNIQUE_ID = 'device-id';

/** A browser that keeps nothing is a new device at each start. */
let unstored: string | undefined;

/** Not remembered here: another tab may have wiped it since this page was opened. */
function uniqueId() {
  const made = unstored ?? bytesToHex(crypto.getRandomValues(new Uint8Array(16)));
  try {
    const stored = localStorage.getItem(UNIQUE_ID);
    if (!stored) localStorage.setItem(UNIQUE_ID, made);
    return stored || made;
  } catch {
    unstored = made;
    return made;
  }
}

function forgetUniqueId() {
  const wasStored = !unstored;
  unstored = undefined;
  try {
    localStorage.removeItem(UNIQUE_ID);
  } catch (failure) {
    if (wasStored) throw failure;
  }
}

const BROWSERS = /(Edg|OPR|Chrome|Firefox|Version)\/([\d.]+)/;
const [, browser = 'Browser', browserVersion = ''] = BROWSERS.exec(navigator.userAgent) ?? [];

export const device: Device = {
  get uniqueId() {
    return uniqueId();
  },
  forgetUniqueId,
  model: browser === 'Version' ? 'Safari' : browser,
  brand: navigator.vendor || browser,
  systemName: 'Web',
  systemVersion: browserVersion,
  isEmulator: false,
  hasNotch: false,
  statusBarHeight: 0,
  appVersion: settings.app.version,
  readableVersion: settings.app.version,
  packageId: settings.app.androidPackageName,
  getUserAgent: async () => navigator.userAgent,
};
