import type { CrashReporting } from './types';

/** Only a build with Firebase links its native side, and the library throws without that. */
function load() {
  const library: typeof import('@react-native-firebase/crashlytics') = require('@react-native-firebase/crashlytics');
  return { library, instance: library.getCrashlytics() };
}

let service: ReturnType<typeof load> | undefined;

export const crashReporting: CrashReporting = {
  start(isOn) {
    if (isOn) service = load();
  },
  async setAttributes(attributes) {
    await service?.library.setAttributes(service.instance, attributes);
  },
  recordError(error, name) {
    service?.library.recordError(service.instance, error, name);
  },
};
