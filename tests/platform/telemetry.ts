/*
 * Writes the calls to four services into one shared list, so a test can check their order across
 * services as well as within one. The methods made by hear return nothing, while the two that give
 * an id answer with a constant and leave no entry.
 */
import type { Analytics } from '@/platform/analytics/types';
import type { EventCollector } from '@/platform/eventCollector/types';
import type { Monitoring } from '@/platform/monitoring/types';
import type { ProductAnalytics } from '@/platform/productAnalytics/types';

/** What the outside services heard, in order: the call, then what came with it. */
export const heard: [call: string, ...details: unknown[]][] = [];

/**
 * Takes the name first and the arguments at each call: analytics.setUserId(5) adds
 * ['analytics.setUserId', 5]. Objects are kept by reference, so later changes to them show here.
 */
const hear =
  (call: string) =>
  (...details: unknown[]) =>
    void heard.push([call, ...details]);

export const analytics: Analytics = {
  start: hear('analytics.start'),
  logEvent: hear('analytics.logEvent'),
  setUserId: hear('analytics.setUserId'),
  setUserProperties: hear('analytics.setUserProperties'),
};

export const productAnalytics: ProductAnalytics = {
  start: hear('productAnalytics.start'),
  track: hear('productAnalytics.track'),
  registerSuperProperties: hear('productAnalytics.registerSuperProperties'),
  getDistinctId: async () => 'installation-1',
};

export const monitoring: Monitoring = {
  start: hear('monitoring.start'),
  setView: hear('monitoring.setView'),
  setMeta: hear('monitoring.setMeta'),
  setUser: hear('monitoring.setUser'),
  reportEvent: hear('monitoring.reportEvent'),
  getSessionId: async () => 'session-1',
};

export const eventCollector: EventCollector = {
  start: hear('eventCollector.start'),
  track: hear('eventCollector.track'),
};
