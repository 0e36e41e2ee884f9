import { forOpenEvent } from '@/agenda/services/forOpenEvent';
import { listOf } from '@/api/answers';
import { ajaxRequest } from '@/api/requests';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

/** The ids of the event's speakers, as the organiser wants them listed. */
export const getSpeakersDefaultOrder = ({ eventId }: { eventId: number }) => {
  const ask = async (): Promise<StoreAction> => {
    const url = `/api/v2/agenda/events/${eventId}/speakersInDefaultOrder?platform=app`;
    const answer = await ajaxRequest({ method: 'get', url });
    const speakers = answer.data ? (listOf(answer) as number[]) : [];
    return { type: types.GET_SPEAKERS_DEFAULT_ORDER, payload: { speakers } };
  };
  return forOpenEvent(eventId, ask, types.GET_SPEAKERS_DEFAULT_ORDER_FAILED);
};
