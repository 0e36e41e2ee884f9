import type { Mixpanel } from 'mixpanel-react-native';
import { outsideService } from '@/platform/outsideService';
import type { ProductAnalytics } from './types';

const TRACKS_AUTOMATIC_EVENTS = true;

const service = outsideService<Mixpanel>();

async function load(token: string) {
  const library = await import('mixpanel-react-native');
  const client = new library.Mixpanel(token, TRACKS_AUTOMATIC_EVENTS);
  await client.init();
  return client;
}

export const productAnalytics: ProductAnalytics = {
  start: (token) => service.start(token ? () => load(token) : false),
  track(name, properties) {
    service.tell((client) => client.track(name, properties));
  },
  registerSuperProperties(properties) {
    service.tell((client) => client.registerSuperProperties(properties));
  },
  getDistinctId: () => service.tell((client) => client.getDistinctId()),
};
