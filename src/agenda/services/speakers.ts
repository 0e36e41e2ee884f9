import { fetchSpeakersOrder } from '@/api/endpoints/agenda';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

/** The ids of the event's speakers, as the organiser wants them listed. */
export const getSpeakersDefaultOrder = ({ eventId }: { eventId: number }) => {
  const ask = async (): Promise<StoreAction> => {
    const speakers = await fetchSpeakersOrder(eventId);
    return { type: types.GET_SPEAKERS_DEFAULT_ORDER, payload: { speakers } };
  };
  return forOpenEvent(eventId, ask, types.GET_SPEAKERS_DEFAULT_ORDER_FAILED);
};
