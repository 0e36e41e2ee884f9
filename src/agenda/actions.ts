import type { AgendaFilter } from '@/agenda/types';
import {
  TOGGLE_AGENDA_SEARCH,
  TOGGLE_SPEAKERS_SEARCH,
  UPDATE_CURRENT_SESSION,
  UPDATE_FILTER_STATUS,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

export { fetchAgenda } from '@/agenda/services/fetchAgenda';
export { toggleFavourite } from '@/agenda/services/markers';
export { getSpeakersDefaultOrder } from '@/agenda/services/speakers';
export { getEventAuthenticatedAccessToken } from '@/agenda/services/webPageToken';

/** Chooses what the session page shows. */
export const updateCurrentSession = (sessionId: number): StoreAction => ({
  type: UPDATE_CURRENT_SESSION,
  payload: sessionId,
});

/** What is left out of the filter stands for no choice. */
export const filterAgenda = ({
  eventId: _,
  ...filter
}: { eventId: number } & Partial<AgendaFilter>): StoreAction => ({
  type: UPDATE_FILTER_STATUS,
  payload: filter,
});

export const toggleAgendaSearch = (): StoreAction => ({ type: TOGGLE_AGENDA_SEARCH });
export const toggleSpeakersSearch = (): StoreAction => ({ type: TOGGLE_SPEAKERS_SEARCH });
