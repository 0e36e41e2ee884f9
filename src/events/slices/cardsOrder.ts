import type { CardsOrder } from '@/events/types';
import { GET_EVENT_CARDS_ORDER } from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

const initialState: { cardsOrder: CardsOrder } = { cardsOrder: [] };

export const cardsOrderReducer = eventScoped(initialState, (state, { type, payload }) =>
  type === GET_EVENT_CARDS_ORDER ? { cardsOrder: payload } : state,
);
