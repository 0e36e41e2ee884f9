import settings from 'build-settings';
import type { Device } from './types';

const UNIQUE_ID = 'device-id';

/** Lives as long as the browser's data of this site, past a logout. */
function uniqueId() {
  const made = crypto.randomUUID();
  try {
    const stored = localStorage.getItem(UNIQUE_ID);
    if (!stored) localStorage.setItem(UNIQUE_ID, made);
    return stored ?? made;
  } catch {
    return made; // a browser that keeps nothing is a new device each time
  }
}

const BROWSERS = /(Edg|OPR|Chrome|Firefox|Version)\/([\d.]+)/;
const [, browser = 'Browser', browserVersion = ''] = BROWSERS.exec(navigator.userAgent) ?? [];

export const device: Device = {
  uniqueId: uniqueId(),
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
