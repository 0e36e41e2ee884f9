import { isUnpublishedEvent, onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction, SignalType, StoreAction } from '@/foundation/store/types';

/**
 * Asks the server about the open event and dispatches what it says, or the action of a failure. An
 * answer that comes when another event is open is dropped, and so is one that nobody wants any more.
 */
export const forOpenEvent =
  (
    eventId: number,
    ask: () => Promise<StoreAction>,
    failed?: SignalType,
    isWanted: () => boolean = () => true,
  ): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isOpen = () => eventIdSelector(getState()) === eventId && isWanted();
    try {
      const answer = await ask();
      if (isOpen()) dispatch(answer);
    } catch (error) {
      if (isOpen()) onError({ error, actionType: failed });
      else if (!isUnpublishedEvent(error)) onError({ error }); // that would close the open one
    }
  };
