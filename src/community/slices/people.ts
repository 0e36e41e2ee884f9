import type { Page, VenuePerson } from '@/api/records/community';
import type { VenueProfile } from '@/api/records/profiles';
import {
  joinPages,
  LOADED,
  type MemberPages,
  NO_PAGES,
  takePage,
} from '@/community/slices/memberPages';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type PeopleState = MemberPages & {
  isJoined: boolean;
  /** Of joining: 1 the invitation, 2 the picture, 3 the members. 0 while nobody has said, -1 when nobody could. */
  step: number;
  /** Joining or leaving is under way. */
  isLoadingJoin: boolean;

  /** What the people are searched for. */
  query: string;
  /** Those who match, as far as they have come. */
  people: VenuePerson[];
  /** The page that came last. */
  meta: Partial<Page>;

  /** People who were looked up one by one. They need not be members. */
  singlePeople: VenuePerson[];
};

const initialState: PeopleState = {
  isJoined: false,
  step: 0,
  isLoadingJoin: false,
  query: '',
  people: [],
  meta: {},
  ...NO_PAGES,
  singlePeople: [],
};

const idOf = ({ userProfileId }: VenuePerson) => userProfileId;

/** Which page of the community somebody sees next. */
const stepOf = ({ isHidden, photoUrl }: VenueProfile) => (isHidden ? 1 : photoUrl ? 3 : 2);

/** The open event's directory of people. To be a member is to be shown in it. */
export const peopleReducer = eventScoped(initialState, (state, { type, payload }) => {
  switch (type) {
    case types.USER_VENUE_PROFILE_ONLINE:
      return { ...state, isJoined: !payload.data.isHidden, step: stepOf(payload.data) };
    case types.EVENT_JOIN_PEOPLE_COMMUNITY_START:
      return { ...state, isLoadingJoin: true };
    case types.EVENT_JOIN_PEOPLE_COMMUNITY_ONLINE:
      return { ...state, isLoadingJoin: false, isJoined: true, step: 2 };
    case types.EVENT_LEAVE_PEOPLE_COMMUNITY_ONLINE:
      return { ...state, ...LOADED, isLoadingJoin: false, isJoined: false, step: 1, query: '' };
    case types.EVENT_JOIN_PEOPLE_COMMUNITY_ERROR:
      return { ...state, isLoadingJoin: false };
    case types.SET_JOIN_STEP:
      return { ...state, step: payload.step };

    case types.GET_PEOPLE_START:
      return { ...state, ...LOADED, ...payload };
    case types.PEOPLE_FETCHED: {
      const { content, page: meta } = payload;
      const asked = { ...payload.asked, total: meta.totalElements };
      const list = takePage(state, state.people, content, asked, idOf);
      return { ...state, ...LOADED, ...list, meta };
    }
    case types.GET_PEOPLE_END:
      return { ...state, ...LOADED };
    case types.GET_PEOPLE_MEMBERS_FETCHED:
      return { ...state, singlePeople: joinPages(payload, state.singlePeople, idOf) };
    default:
      return state;
  }
});
