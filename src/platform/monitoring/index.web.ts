/*
 * Hands views, values, users and events to `keepRecord` under one name, in place of an agent.
 * Starting does nothing, and there is no session id.
 */
import { keepRecord } from '@/platform/lastRecords';
import type { Monitoring } from './types';

export const monitoring: Monitoring = {
  start() {},
  setView: (view) => keepRecord('monitoring', { view }),
  setMeta: (key, value) => keepRecord('monitoring', { key, value }),
  setUser: (user) => keepRecord('monitoring', { user }),
  reportEvent: (name, meta) => keepRecord('monitoring', { name, meta }),
  getSessionId: async () => undefined,
};
