/*
 * Passes events, the user id and user properties to Firebase Analytics through `service`, whose
 * callbacks work with the library and instance that `load` returns.
 */
import { outsideService } from '@/platform/outsideService';
import type { Analytics } from './types';

async function load() {
  const library = await import('@react-native-firebase/analytics');
  const instance = library.getAnalytics();
  await library.setAnalyticsCollectionEnabled(instance, true);
  return { library, instance };
}

const service = outsideService<Awaited<ReturnType<typeof load>>>();

export const analytics: Analytics = {
  // When `isOn` is false, `service` gets `false` instead of `load`, so nothing here imports the
  // library.
  start: (isOn) => service.start(isOn && load),
  logEvent(name, parameters) {
    service.tell(({ library, instance }) => library.logEvent(instance, name, parameters));
  },
  setUserId(id) {
    service.tell(({ library, instance }) => library.setUserId(instance, id));
  },
  setUserProperties(properties) {
    service.tell(({ library, instance }) => library.setUserProperties(instance, properties));
  },
};
