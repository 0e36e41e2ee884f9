import { getCrashlytics, recordError, setAttributes } from '@react-native-firebase/crashlytics';
import type { CrashReporting } from './types';

let service: ReturnType<typeof getCrashlytics> | undefined;

export const crashReporting: CrashReporting = {
  start() {
    try {
      service = getCrashlytics();
    } catch {
      // a build without Firebase: the app runs without its crash reports
    }
  },
  async setAttributes(attributes) {
    if (service) await setAttributes(service, attributes);
  },
  recordError(error, name) {
    if (service) recordError(service, error, name);
  },
};
