import type { Person } from '@/community/types';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import { eventScoped } from '@/foundation/store/eventScoped';

type PeopleState = {
  people: Person[];
  /** The page that came last, counted from 0. */
  meta: { number?: number; size?: number; totalElements?: number; totalPages?: number };
  requestState: {
    query?: string;
    eventId?: number | null;
    size?: number;
    page?: number | null;
    ownUserProfileId?: number | null;
    isRefreshing?: boolean;
    isInfinite?: boolean;
    isLoadingList?: boolean;
  };
  /** Of joining: 1 the invitation, 2 the picture, 3 the members. */
  step: number;
  isJoined: boolean;
  isJoinRequested: boolean;
  isLoadingJoin: boolean;
};

const initialState: PeopleState = {
  people: [],
  meta: { number: 1 },
  requestState: {
    query: '',
    eventId: null,
    size: ATTENDEES_FETCH_COUNT,
    page: null,
    ownUserProfileId: null,
    isRefreshing: false,
    isInfinite: false,
    isLoadingList: false,
  },
  step: 1,
  isJoined: false,
  isJoinRequested: false,
  isLoadingJoin: false,
};

export const peopleReducer = eventScoped(initialState);
