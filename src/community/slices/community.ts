import type { Person } from '@/community/types';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import { CLEAR_EVENT_DATA_ON_CHANGE } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type CommunityState = {
  isLoadingJoin: boolean;
  isLoadingLeave: boolean;
  isJoined: boolean;
  /** Of joining: 1 the invitation, 2 the picture, 3 the members. */
  step: number;
  isError: boolean;
  attendeesList: Person[];
  whoViewedList: Person[];
  isInfinite: boolean;
  total: number;
  isFromWhoViewed: boolean;
  markingAsLeadId: number | '';
  isLoadingList: boolean;
  isRefreshing: boolean;
  isJoinRequested: boolean;
  isRequestingToJoin: boolean;
  query: { relation: string | null; offset: number; leads: boolean; q: string; count: number };
};

const initialState: CommunityState = {
  isLoadingJoin: false,
  isLoadingLeave: false,
  isJoined: false,
  step: 1,
  isError: false,
  attendeesList: [],
  whoViewedList: [],
  isInfinite: false,
  total: 0,
  isFromWhoViewed: false,
  markingAsLeadId: '',
  isLoadingList: false,
  isRefreshing: false,
  isJoinRequested: false,
  isRequestingToJoin: false,
  query: { relation: null, offset: 0, leads: false, q: '', count: ATTENDEES_FETCH_COUNT },
};

export const communityReducer = (state = initialState, { type }: StoreAction): CommunityState =>
  type === CLEAR_EVENT_DATA_ON_CHANGE ? { ...state, attendeesList: [], whoViewedList: [] } : state;
