/*
 * Answers with what the system says of the phone and the app. Apart from the user agent, the
 * values are read synchronously when the module loads. The id is the same whoever asks, so there
 * is nothing to do when people change.
 */
import DeviceInfo from 'react-native-device-info';
import type { Device } from './types';

const uniqueId = DeviceInfo.getUniqueIdSync();

export const device: Device = {
  getUniqueId: () => uniqueId,
  belongsTo() {},
  forgetUniqueIds() {},
  model: DeviceInfo.getModel(),
  brand: DeviceInfo.getBrand(),
  systemName: DeviceInfo.getSystemName(),
  systemVersion: DeviceInfo.getSystemVersion(),
  isEmulator: DeviceInfo.isEmulatorSync(),
  hasNotch: DeviceInfo.hasNotch(),
  appVersion: DeviceInfo.getVersion(),
  readableVersion: DeviceInfo.getReadableVersion(),
  packageId: DeviceInfo.getBundleId(),
  getUserAgent: () => DeviceInfo.getUserAgent(),
};
