import type { Page, VenuePerson } from '@/api/records/community';
import type { VenueProfile } from '@/api/records/profiles';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type PeopleState = {
  people: VenuePerson[];
  /** The page that came last, counted from 0. */
  meta: Partial<Page>;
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

/** Which page of the community somebody sees next. */
const stepOf = ({ isHidden, photoUrl }: VenueProfile) => (isHidden ? 1 : photoUrl ? 3 : 2);

export const peopleReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case types.USER_VENUE_PROFILE_ONLINE:
      return { ...state, isJoined: !payload.data.isHidden, step: stepOf(payload.data) };
    case types.PEOPLE_FETCHED:
      return { ...state, people: payload.content, meta: payload.page };
    case types.EVENT_JOIN_PEOPLE_COMMUNITY_START:
      return { ...state, isLoadingJoin: true };
    case types.EVENT_JOIN_PEOPLE_COMMUNITY_ONLINE:
      return { ...state, isLoadingJoin: false, isJoined: true, isJoinRequested: true, step: 2 };
    case types.EVENT_LEAVE_PEOPLE_COMMUNITY_ONLINE:
      return { ...state, isLoadingJoin: false, isJoined: false, isJoinRequested: false, step: 1 };
    default:
      return state;
  }
});
