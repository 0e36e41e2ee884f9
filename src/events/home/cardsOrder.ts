import { fetchHomeCards } from '@/api/endpoints/events';
import type { CardsOrder } from '@/events/types';
import { CARD_NAMES } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { GET_EVENT_CARDS_ORDER } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

/** For an organiser who has not chosen. */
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

/** Fetches which cards the open event's home shows, and in which order. */
export const getCardsOrder = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const eventId = eventIdSelector(getState());
  const order = await fetchHomeCards(eventId).catch((error) => onError({ error }));
  if (eventId !== eventIdSelector(getState())) return; // another event was opened meanwhile
  if (!order && getState().cardsOrder.cardsOrder.length > 0) return; // what is held stays
  const payload = order?.length ? order : DEFAULT_CARDS_ORDER;
  dispatch({ type: GET_EVENT_CARDS_ORDER, payload });
};
