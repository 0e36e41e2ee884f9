/*
 * Describes the browser as if it were a device. Its name and version are read from the user agent
 * once, the app's version and package come from the build settings, and `browserIds` looks after
 * the ids.
 */
import settings from 'build-settings';
import { belongsTo, forgetUniqueIds, getUniqueId } from './browserIds';
import type { Device } from './types';

const BROWSERS = /(Edg|OPR|Chrome|Firefox|Version)\/([\d.]+)/;
/**
 * Safari puts its version after the word `Version`, so "Version/17.2" becomes the model "Safari"
 * with the system version "17.2". An agent without a match gives "Browser" and an empty version.
 */
const [, browser = 'Browser', browserVersion = ''] = BROWSERS.exec(navigator.userAgent) ?? [];

export const device: Device = {
  getUniqueId,
  belongsTo,
  forgetUniqueIds,
  model: browser === 'Version' ? 'Safari' : browser,
  brand: navigator.vendor || browser,
  systemName: 'Web',
  systemVersion: browserVersion,
  isEmulator: false,
  hasNotch: false,
  appVersion: settings.app.version,
  readableVersion: settings.app.version,
  packageId: settings.app.androidPackageName,
  getUserAgent: async () => navigator.userAgent,
};
