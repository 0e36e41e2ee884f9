/*
 * Builds the agenda's plain store actions and passes on the service functions beside them, so that
 * callers can take both from one place. The creators here only return an object with a type and,
 * where one is needed, a payload.
 */
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

export { fetchAgenda } from '@/agenda/services/fetchAgenda';
export { filterAgenda } from '@/agenda/services/filter';
export { toggleFavourite } from '@/agenda/services/markers';
export { getSpeakersDefaultOrder } from '@/agenda/services/speakers';
export { getVideoRecordingEndPoint, getVirtualSessionEndPoint } from '@/agenda/services/video';
export { getEventAuthenticatedAccessToken } from '@/agenda/services/webPageToken';

/** Chooses what the session page shows. */
export const updateCurrentSession = (sessionId: number): StoreAction => ({
  type: types.UPDATE_CURRENT_SESSION,
  payload: sessionId,
});

/**
 * The index goes through unchecked: a -1 from indexOfDay would reach the store as it is.
 */
export const updateAgendaDayIndex = (index: number): StoreAction => ({
  type: types.UPDATE_CURRENT_DAY_INDEX,
  payload: index,
});

export const closeVideoModal = (): StoreAction => ({ type: types.CLOSE_VIDEO_MODAL });

/**
 * Carries no wanted state, so a caller can't ask for open or closed.
 */
export const toggleAgendaSearch = (): StoreAction => ({ type: types.TOGGLE_AGENDA_SEARCH });
export const toggleSpeakersSearch = (): StoreAction => ({ type: types.TOGGLE_SPEAKERS_SEARCH });
export const updateSearchTerm = (term: string): StoreAction => ({
  type: types.UPDATE_SEARCH_TERM_SPEAKERS,
  payload: term,
});
