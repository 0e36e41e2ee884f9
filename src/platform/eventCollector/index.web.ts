/*
 * Keeps each event with its contexts as a record in the page; nothing is sent, so starting does
 * nothing.
 */
import { keepRecord } from '@/platform/lastRecords';
import type { EventCollector } from './types';

export const eventCollector: EventCollector = {
  start() {},
  track: ({ schema, data }, contexts) => keepRecord('eventCollector', { schema, data, contexts }),
};
