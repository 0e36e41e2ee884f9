import type { Speaker } from '@/agenda/types';
import { GET_SPEAKERS_DEFAULT_ORDER, TOGGLE_SPEAKERS_SEARCH } from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type SpeakerState = {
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

export const speakerReducer = eventScoped(INITIAL_STATE, (state, { type, payload }) => {
  switch (type) {
    case GET_SPEAKERS_DEFAULT_ORDER:
      return { ...state, speakersOrder: payload };
    case TOGGLE_SPEAKERS_SEARCH:
      return { ...state, searchSpeakersActive: !state.searchSpeakersActive, searchTerm: '' };
    default:
      return state;
  }
});
