/*
 * Loads an event's speakers and, separately, the order to list them in. Both build an `ask`
 * function that turns the answer into a store action and pass it to `forOpenEvent`, under
 * different names. The two requests don't wait for each other, so either answer can come first.
 */
import { fetchSpeakers, fetchSpeakersOrder } from '@/api/endpoints/agenda';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

type Refresh = { eventId: number; isFirstLoad?: boolean; isRefreshing?: boolean };

export const getSpeakersData =
  ({ eventId, ...payload }: Refresh): AsyncAction<Promise<void>> =>
  (dispatch) => {
    // Carries the flags of the refresh without the `eventId`.
    dispatch({ type: types.GET_SPEAKERS_START, payload });
    const ask = async (): Promise<StoreAction> => {
      const speakers = await fetchSpeakers(eventId);
      return { type: types.GET_SPEAKERS_ONLINE, payload: { speakers } };
    };
    const failed = types.GET_SPEAKERS_OFFLINE;
    return dispatch(forOpenEvent({ name: 'speakers', eventId, ask, failed }));
  };

/** The ids of the event's speakers, as the organiser wants them listed. */
export const getSpeakersDefaultOrder = ({ eventId }: { eventId: number }) => {
  const ask = async (): Promise<StoreAction> => {
    const speakers = await fetchSpeakersOrder(eventId);
    // The key is `speakers` here as well, but it holds the order and not the records; the action
    // type tells them apart.
    return { type: types.GET_SPEAKERS_DEFAULT_ORDER, payload: { speakers } };
  };
  const failed = types.GET_SPEAKERS_DEFAULT_ORDER_FAILED;
  return forOpenEvent({ name: 'speakersOrder', eventId, ask, failed });
};
