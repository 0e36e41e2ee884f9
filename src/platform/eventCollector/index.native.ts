/*
 * Sends self-describing events through Snowplow's React Native tracker. The start passes a loader
 * to the shared service, and track passes it a callback that takes the tracker, so nothing here
 * holds the tracker itself.
 */
import type { ReactNativeTracker } from '@snowplow/react-native-tracker';
import { device } from '@/platform/device';
import { outsideService } from '@/platform/outsideService';
import type { CollectorSettings, EventCollector } from './types';

const service = outsideService<ReactNativeTracker>();

async function load(settings: CollectorSettings) {
  // Imported here and not at the top, so the library loads only when a tracker is really made.
  const { newTracker } = await import('@snowplow/react-native-tracker');
  return newTracker({
    ...settings,
    encodeBase64: false,
    platformContext: true,
    // On iOS the library doesn't know it, and then leaves the whole context out.
    platformContextRetriever: { getDeviceModel: async () => device.model },
    screenContext: true,
    appVersion: device.appVersion,
    appBuild: device.readableVersion,
    installAutotracking: true,
    lifecycleAutotracking: false,
  });
}

export const eventCollector: EventCollector = {
  // An empty endpoint passes false in place of the loader, so no tracker is created.
  start: (settings) => service.start(settings.endpoint ? () => load(settings) : false),
  track(event, contexts) {
    service.tell((tracker) => tracker.trackSelfDescribingEvent(event, contexts));
  },
};
