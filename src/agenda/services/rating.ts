import { fetchRating, saveRating } from '@/api/endpoints/agenda';
import { createPersonalQueues } from '@/api/endWithPerson';
import type { Rating } from '@/api/records/agenda';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent, outdate } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';

type OfSession = { eventId: number; sessionId: number };

/** What is sent takes the place of all that was given before, so that has to be known first. */
export const isRatingKnown = ({ agenda }: RootState) =>
  agenda.isSessionFirstLoad || agenda.rate > 0 || agenda.feedback !== '';

/** Asks what the person gave the current session. Tells whether it is known now. */
export const getSessionRating =
  ({ eventId, sessionId }: OfSession): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_SESSION_RATING_START });
    const ask = async (): Promise<StoreAction> => ({
      type: types.GET_SESSION_RATING_ONLINE,
      payload: { ...(await fetchRating(eventId, sessionId)), sessionId, isSessionFirstload: true },
    });
    const failed = types.GET_SESSION_RATING_OFFLINE;
    const repeatWhile = ({ agenda }: RootState) => agenda.currentSessionId === sessionId;
    const question = {
      name: 'rating',
      about: sessionId,
      eventId,
      ask,
      failed,
      repeatWhile,
    } as const;
    await dispatch(forOpenEvent(question));
    return isRatingKnown(getState());
  };

const queueOf = createPersonalQueues();

/** Tells whether it was saved. A failure says so, and the server is asked what it has. */
export const setSessionRating =
  ({ eventId, sessionId, ...rating }: OfSession & Rating): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      const answer = await queueOf(sessionId)(() => saveRating(eventId, sessionId, rating));
      dispatch(outdate('rating'));
      const payload = { ...answer, sessionId, isSessionFirstload: false };
      dispatch({ type: types.GET_SESSION_RATING_ONLINE, payload });
      return true;
    } catch (error) {
      onError({ error, errorType: ERROR_TYPES.generalErrorOnAction, isAwaited: true });
      // The server may have it: then only its answer was lost.
      const isShown = getState().agenda.currentSessionId === sessionId;
      if (isShown) dispatch(getSessionRating({ eventId, sessionId }));
      return false;
    }
  };

/** Holds what somebody chose and typed until it is saved. Without a draft, lets the last one go. */
export const keepRatingDraft = (sessionId: number, draft?: Rating): StoreAction => ({
  type: types.DRAFT_SESSION_RATING,
  payload: { sessionId, draft },
});

/** The draft stays until it is saved. */
export const sendRatingDraft =
  (sessionId: number): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const draftNow = () => getState().agenda.ratingDrafts[sessionId];
    const draft = draftNow();
    if (!draft) return; // it is what the server has
    const eventId = eventIdSelector(getState());
    const isSaved = await dispatch(setSessionRating({ eventId, sessionId, ...draft }));
    if (isSaved && draftNow() === draft) dispatch(keepRatingDraft(sessionId));
  };
