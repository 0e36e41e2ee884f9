import { fetchHomeCards } from '@/api/endpoints/events';
import { DEFAULT_CARDS_ORDER } from '@/events/slices/cardsOrder';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import { GET_EVENT_CARDS_ORDER } from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

/** Fetches which cards the open event's home shows, and in which order. */
export const getCardsOrder = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const eventId = eventIdSelector(getState());
  const ask = async (): Promise<StoreAction> => {
    const order = await fetchHomeCards(eventId);
    return { type: GET_EVENT_CARDS_ORDER, payload: order.length ? order : DEFAULT_CARDS_ORDER };
  };
  return dispatch(forOpenEvent({ name: 'cardsOrder', eventId, ask }));
};
