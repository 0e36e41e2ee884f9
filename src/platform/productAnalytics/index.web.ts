import { keepRecord } from '@/platform/lastRecords';
import type { ProductAnalytics } from './types';

export const productAnalytics: ProductAnalytics = {
  start() {},
  track: (name, properties) => keepRecord('productAnalytics', { name, properties }),
  registerSuperProperties: (superProperties) => keepRecord('productAnalytics', { superProperties }),
  getDistinctId: async () => undefined,
};
