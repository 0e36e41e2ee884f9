import { causeOf } from '@/api/failures';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { isUnpublishedEvent, onError } from '@/foundation/errors/onError';
import { outdate } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction, PlainAction } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

type Steps = {
  start?: PlainAction;
  ask: () => Promise<unknown>;
  done?: PlainAction;
  failed?: PlainAction;
  /** Finds out after a failure whether the person is in: the server may have done it. */
  check?: AsyncAction<unknown>;
};

/** Joins or leaves, and tells the person when that fails. Says whether it was done. */
export const changeMembership =
  (eventId: number, { start, ask, done, failed, check }: Steps): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isOpen = () => eventIdSelector(getState()) === eventId;
    if (start) dispatch(start);
    try {
      await ask();
      if (done && isOpen()) dispatch(done);
      dispatch(outdate('venueProfile', 'classicMembership'));
      return true;
    } catch (caught) {
      const error = causeOf(caught);
      if (failed && isOpen()) dispatch(failed);
      if (check && isOpen()) dispatch(check);
      if (isConnectionFailure(error)) showToast(errors.noConnection);
      const isOfOther = !isOpen() && isUnpublishedEvent(error); // that would close the open one
      if (!isOfOther) onError({ error, errorType: ERROR_TYPES.joinCommunityError });
      return false;
    }
  };
