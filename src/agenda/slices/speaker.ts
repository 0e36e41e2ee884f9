/*
 * Keeps the event's speakers, the order to show them in, and the state of the search on their tab.
 * Speakers and order arrive in separate actions and are stored apart, so either may come first;
 * the selectors join them by id. An offline result ends the loading flags and keeps the speakers
 * already held.
 */
import { sameWhereEqual } from '@/agenda/slices/sessionLists';
import type { Speaker } from '@/api/records/agenda';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type SpeakerState = {
  /** Those that have a name. */
  speakers: Speaker[];
  /** Ids, in the organiser's order. */
  speakersOrder: { speakers?: number[] };
  searchTerm: string;
  isRefreshing: boolean;
  isFirstLoad: boolean;
  searchSpeakersActive: boolean;
};

export const INITIAL_STATE: SpeakerState = {
  speakers: [],
  speakersOrder: {},
  searchTerm: '',
  isRefreshing: false,
  isFirstLoad: false,
  searchSpeakersActive: false,
};

export const speakerReducer = eventScoped(
  INITIAL_STATE,
  (state, { type, payload }): SpeakerState => {
    switch (type) {
      case types.GET_SPEAKERS_START:
        return {
          ...state,
          isFirstLoad: Boolean(payload.isFirstLoad),
          isRefreshing: Boolean(payload.isRefreshing),
        };
      case types.GET_SPEAKERS_ONLINE: {
        // One of the two names is enough; a speaker with neither is left out.
        const named = payload.speakers.filter(({ firstname, lastname }) => firstname || lastname);
        // Returns the held array itself when nothing has changed, so selectors that depend on it
        // needn't compute again.
        const speakers = sameWhereEqual(named, [state.speakers]);
        return { ...state, speakers, isFirstLoad: false, isRefreshing: false };
      }
      case types.GET_SPEAKERS_OFFLINE:
        return { ...state, isFirstLoad: false, isRefreshing: false };
      case types.GET_SPEAKERS_DEFAULT_ORDER:
        return { ...state, speakersOrder: payload };
      case types.UPDATE_SEARCH_TERM_SPEAKERS:
        return { ...state, searchTerm: payload };
      case types.TOGGLE_SPEAKERS_SEARCH:
        // Opening and closing both start from an empty term.
        return { ...state, searchSpeakersActive: !state.searchSpeakersActive, searchTerm: '' };
      default:
        return state;
    }
  },
);
