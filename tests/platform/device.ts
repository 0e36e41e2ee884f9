/*
 * Describes one fixed phone with constant answers, so whatever reads it gets the same values on
 * each run.
 */
import type { Device } from '@/platform/device/types';

export const device: Device = {
  getUniqueId: () => 'device-1',
  belongsTo() {},
  forgetUniqueIds() {},
  model: 'Pocket 5',
  brand: 'Acme',
  systemName: 'iPhone OS',
  systemVersion: '19.1',
  isEmulator: false,
  hasNotch: false,
  appVersion: '2.0.0',
  readableVersion: '2.0.0.1',
  packageId: 'com.tarvolo.client',
  getUserAgent: async () => 'Pocket/5',
};
