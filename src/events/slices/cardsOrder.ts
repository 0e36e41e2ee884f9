/*
 * Keeps the order in which the cards of an event show, and which of them do. The list is empty
 * until an answer comes; if that answer is missed, the default order steps in.
 */
import type { CardsOrder } from '@/events/types';
import { CARD_NAMES } from '@/foundation/constants';
import { ANSWER_MISSED, GET_EVENT_CARDS_ORDER } from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

/** For an organiser who has not chosen, and until it is known what they chose. */
export const DEFAULT_CARDS_ORDER: CardsOrder = [
  CARD_NAMES.COMMUNITY_CARD,
  CARD_NAMES.WHO_VIEWED_MY_PROFILE,
  CARD_NAMES.UPCOMING_SESSIONS,
  CARD_NAMES.REGISTRATION,
  CARD_NAMES.ADDITIONAL_BUTTONS,
  CARD_NAMES.ABOUT,
  CARD_NAMES.VENUE_LOCATION,
  CARD_NAMES.VENUE_MAP,
  CARD_NAMES.CONTACT_INFO,
  CARD_NAMES.MORE_EVENTS,
].map((name) => ({ name, show: true }));

const initialState: { cardsOrder: CardsOrder } = { cardsOrder: [] };

export const cardsOrderReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case GET_EVENT_CARDS_ORDER:
      return { cardsOrder: payload };
    case ANSWER_MISSED: {
      // ANSWER_MISSED tells of other answers too, hence the name. An order that came before
      // outlives a failed refresh, as only an empty list gives way to the default.
      const isUnknown = payload.name === 'cardsOrder' && state.cardsOrder.length === 0;
      return isUnknown ? { cardsOrder: DEFAULT_CARDS_ORDER } : state;
    }
    default:
      return state;
  }
});
