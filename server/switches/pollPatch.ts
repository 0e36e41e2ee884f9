import type { Poll } from '../world/records';
import type { PollRecord } from '../world/types';

/** `start` and `end` are about this moment; false takes the start or the end back. */
export type PollPatch = Partial<Omit<Poll, 'voted'>> & { start?: boolean; end?: boolean };

export function patchPoll({ poll }: PollRecord, { start, end, ...fields }: PollPatch) {
  if (start !== undefined) {
    poll.startTimestamp = start ? Date.now() : null;
    poll.endTimestamp = null;
  }
  if (end !== undefined) poll.endTimestamp = end ? Date.now() : null;
  return Object.assign(poll, fields);
}
