import type { Speaker } from '@/agenda/types';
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

export const speakerReducer = eventScoped(INITIAL_STATE);
