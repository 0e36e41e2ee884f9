import { Platform, StatusBar } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import { initialWindowMetrics } from 'react-native-safe-area-context';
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
  statusBarHeight:
    Platform.OS === 'ios'
      ? (initialWindowMetrics?.insets.top ?? 0)
      : (StatusBar.currentHeight ?? 0),
  appVersion: DeviceInfo.getVersion(),
  readableVersion: DeviceInfo.getReadableVersion(),
  packageId: DeviceInfo.getBundleId(),
  getUserAgent: () => DeviceInfo.getUserAgent(),
};
