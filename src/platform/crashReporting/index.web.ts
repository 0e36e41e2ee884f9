/*
 * Turns attributes and errors into records under two names. Of an error only its name and message
 * go in, not its stack.
 */
import { keepRecord } from '@/platform/lastRecords';
import type { CrashReporting } from './types';

export const crashReporting: CrashReporting = {
  start() {},
  setAttributes: async (attributes) => keepRecord('crashAttributes', attributes),
  recordError: ({ name, message }, as) => keepRecord('crashes', { as, name, message }),
};
