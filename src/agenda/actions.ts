import type { AgendaFilter } from '@/agenda/types';
import {
  TOGGLE_AGENDA_SEARCH,
  TOGGLE_SPEAKERS_SEARCH,
  UPDATE_CURRENT_SESSION,
  UPDATE_FILTER_STATUS,
} from '@/foundation/store/actionTypes';

export { fetchAgenda } from '@/agenda/services/fetchAgenda';
export { toggleFavourite } from '@/agenda/services/markers';
export { getSpeakersDefaultOrder } from '@/agenda/services/speakers';
export { getEventAuthenticatedAccessToken } from '@/agenda/services/webPageToken';

/** Chooses what the session page shows. */
export const updateCurrentSession = (sessionId: number) => ({
  type: UPDATE_CURRENT_SESSION,
  payload: sessionId,
});

/** What is left out of the filter stands for no choice. */
export const filterAgenda = ({
  eventId: _,
  ...filter
}: { eventId: number } & Partial<AgendaFilter>) => ({
  type: UPDATE_FILTER_STATUS,
  payload: filter,
});

export const toggleAgendaSearch = () => ({ type: TOGGLE_AGENDA_SEARCH });
export const toggleSpeakersSearch = () => ({ type: TOGGLE_SPEAKERS_SEARCH });
