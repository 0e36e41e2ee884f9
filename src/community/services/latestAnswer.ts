import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import type { SignalType, StoreAction } from '@/foundation/store/types';
import { runAction } from '@/foundation/store/waitFor';

/** Asks about the open event. When a newer flow ends this one, its answer counts for nothing. */
export function* latestAnswer(
  eventId: number,
  ask: () => Promise<StoreAction>,
  failed?: SignalType,
): Generator<unknown, void> {
  let isWanted = true;
  try {
    yield* runAction(forOpenEvent(eventId, ask, failed, () => isWanted));
  } finally {
    isWanted = false;
  }
}
