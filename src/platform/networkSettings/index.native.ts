/*
 * Leads an Android phone to its wireless settings by an intent, others to the app's own settings
 * page.
 */
import { Linking, Platform } from 'react-native';
import type { OpenNetworkSettings } from './types';

export const openNetworkSettings: OpenNetworkSettings = async () => {
  if (Platform.OS === 'android') await Linking.sendIntent('android.settings.WIRELESS_SETTINGS');
  else await Linking.openSettings();
};
