import { fetchRating, saveRating } from '@/api/endpoints/agenda';
import type { Rating } from '@/api/records/agenda';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

type OfSession = { eventId: number; sessionId: number };

/** How many ratings were saved since the app started. */
let saved = 0;

/**
 * What the person gave the session; of the current one it is kept. Tells whether it is known now.
 */
export const getSessionRating =
  ({ eventId, sessionId }: OfSession): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_SESSION_RATING_START });
    const savedBefore = saved;
    try {
      const rating = await fetchRating(eventId, sessionId);
      if (saved !== savedBefore) return dispatch(getSessionRating({ eventId, sessionId }));
      if (getState().agenda.currentSessionId !== sessionId) return false; // another one was opened
      const payload = { ...rating, isSessionFirstload: true };
      dispatch({ type: types.GET_SESSION_RATING_ONLINE, payload });
      return true;
    } catch (error) {
      onError({ error, actionType: types.GET_SESSION_RATING_OFFLINE });
      return false;
    }
  };

/** Tells whether it was saved. A failure says so, and what the store holds stays. */
export const setSessionRating =
  ({ eventId, sessionId, ...rating }: OfSession & Rating): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const answer = await saveRating(eventId, sessionId, rating);
      saved += 1;
      if (getState().agenda.currentSessionId === sessionId) {
        const payload = { ...answer, isSessionFirstload: false };
        dispatch({ type: types.GET_SESSION_RATING_ONLINE, payload });
      }
      return true;
    } catch (error) {
      onError({ error, errorType: ERROR_TYPES.generalErrorOnAction, isAwaited: true });
      return false;
    }
  };

/** Holds what somebody chose and typed until it is saved. Without a draft, lets the last one go. */
export const keepRatingDraft = (sessionId: number, draft?: Rating): StoreAction => ({
  type: types.DRAFT_SESSION_RATING,
  payload: { sessionId, draft },
});

/** Tells whether it was saved. The draft stays until then. */
export const sendRatingDraft =
  (sessionId: number): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const draftNow = () => getState().agenda.ratingDrafts[sessionId];
    const draft = draftNow();
    if (!draft) return true; // it is what the server has
    const eventId = eventIdSelector(getState());
    const isSaved = await dispatch(setSessionRating({ eventId, sessionId, ...draft }));
    if (isSaved && draftNow() === draft) dispatch(keepRatingDraft(sessionId));
    return isSaved;
  };
