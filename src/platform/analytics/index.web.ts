/*
 * Hands each event, user id and set of properties to `keepRecord` under 'analytics'; nothing here
 * loads Firebase.
 */
import { keepRecord } from '@/platform/lastRecords';
import type { Analytics } from './types';

export const analytics: Analytics = {
  start() {},
  logEvent: (name, parameters) => keepRecord('analytics', { name, parameters }),
  setUserId: (userId) => keepRecord('analytics', { userId }),
  setUserProperties: (userProperties) => keepRecord('analytics', { userProperties }),
};
