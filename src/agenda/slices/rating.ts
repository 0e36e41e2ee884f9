import type { Rating } from '@/api/records/agenda';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type RatingState = {
  /** The session that the session page shows. The rating is that of this one. */
  currentSessionId: number | null;
  /** The rating is the server's first word on the current session. */
  isSessionFirstLoad: boolean;
  rate: number;
  feedback: string;
  /** By session: what the person has chosen and typed, and the server doesn't have yet. */
  ratingDrafts: Record<string, Rating>;
};

export const NO_RATING: RatingState = {
  currentSessionId: null,
  isSessionFirstLoad: false,
  rate: 0,
  feedback: '',
  ratingDrafts: {},
};

export function reactToRating<State extends RatingState>(
  state: State,
  { type, payload }: StoreAction,
): State {
  switch (type) {
    case types.UPDATE_CURRENT_SESSION:
      return payload === state.currentSessionId
        ? state
        : { ...state, ...NO_RATING, ratingDrafts: state.ratingDrafts, currentSessionId: payload };
    case types.GET_SESSION_RATING_START:
      return { ...state, isSessionFirstLoad: false };
    case types.GET_SESSION_RATING_ONLINE: {
      const { sessionId, rate, feedback, isSessionFirstload } = payload;
      if (sessionId !== state.currentSessionId) return state; // another one was opened
      return { ...state, rate, feedback, isSessionFirstLoad: isSessionFirstload };
    }
    case types.DRAFT_SESSION_RATING: {
      const { [payload.sessionId]: _, ...others } = state.ratingDrafts;
      const { sessionId, draft } = payload;
      return { ...state, ratingDrafts: draft ? { ...others, [sessionId]: draft } : others };
    }
    default:
      return state;
  }
}
