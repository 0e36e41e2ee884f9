import { fetchRating, saveRating } from '@/api/endpoints/agenda';
import type { Rating } from '@/api/records/agenda';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

type OfSession = { eventId: number; sessionId: number };

/** What the person gave the session, of which only the current one is kept. */
export const getSessionRating =
  ({ eventId, sessionId }: OfSession): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_SESSION_RATING_START });
    try {
      const rating = await fetchRating(eventId, sessionId);
      if (getState().agenda.currentSessionId !== sessionId) return; // another one was opened
      const payload = { ...rating, isSessionFirstload: true };
      dispatch({ type: types.GET_SESSION_RATING_ONLINE, payload });
    } catch (error) {
      onError({ error, actionType: types.GET_SESSION_RATING_OFFLINE });
    }
  };

/** Tells whether it was saved. A failure says so, and what the store holds stays. */
export const setSessionRating =
  ({ eventId, sessionId, ...rating }: OfSession & Rating): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const saved = await saveRating(eventId, sessionId, rating);
      if (getState().agenda.currentSessionId === sessionId) {
        const payload = { ...saved, isSessionFirstload: false };
        dispatch({ type: types.GET_SESSION_RATING_ONLINE, payload });
      }
      return true;
    } catch (error) {
      onError({ error, errorType: ERROR_TYPES.generalErrorOnAction });
      return false;
    }
  };
