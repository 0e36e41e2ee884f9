import type { ClassicPerson } from '@/api/records/community';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type CommunityState = {
  isLoadingJoin: boolean;
  isLoadingLeave: boolean;
  isJoined: boolean;
  /** Of joining: 1 the invitation, 2 the picture, 3 the members. */
  step: number;
  isError: boolean;
  attendeesList: ClassicPerson[];
  whoViewedList: ClassicPerson[];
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

const LOADED = {
  isInfinite: false,
  isFromWhoViewed: false,
  isRefreshing: false,
  isLoadingList: false,
};

export function communityReducer(
  state = initialState,
  { type, payload }: StoreAction,
): CommunityState {
  switch (type) {
    case types.CLEAR_EVENT_DATA_ON_CHANGE:
      return { ...state, attendeesList: [], whoViewedList: [] };
    case types.EVENT_CHECK_IN_COMMUNITY_START:
      return { ...state, isLoadingList: true };
    case types.EVENT_CHECK_IN_COMMUNITY_ONLINE:
      return { ...state, isLoadingList: false, isJoined: payload, step: payload ? 3 : 1 };
    case types.EVENT_JOIN_COMMUNITY_START:
      return { ...state, isLoadingJoin: true };
    case types.EVENT_JOIN_COMMUNITY_ONLINE:
      return { ...state, isLoadingJoin: false, isJoined: true, step: 2, isJoinRequested: false };
    case types.EVENT_JOIN_COMMUNITY_ERROR:
      return { ...state, isLoadingJoin: false, isError: true };
    case types.EVENT_LEAVE_COMMUNITY_START:
      return { ...state, isLoadingLeave: true };
    case types.EVENT_LEAVE_COMMUNITY_ONLINE:
      return { ...state, isLoadingLeave: false, isJoined: false, step: 1 };
    case types.EVENT_LEAVE_COMMUNITY_ERROR:
      return { ...state, isLoadingLeave: false };
    case types.GET_COMMUNITY_ATTENDEES_ONLINE: {
      const { users, total } = payload.data;
      if (!payload.isWhoViewedCard) return { ...state, ...LOADED, attendeesList: users, total };
      const others = users.filter(({ id }) => id !== payload.userId);
      return { ...state, ...LOADED, whoViewedList: others };
    }
    case types.GET_COMMUNITY_ATTENDEES_OFFLINE:
      return { ...state, ...LOADED };
    default:
      return state;
  }
}
