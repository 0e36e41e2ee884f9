/*
 * Keeps one state for the classic community: how far the person has come in joining, and the lists
 * of people. Check-in, joining and leaving move step and isJoined, and each start raises a flag
 * that its success or error lowers; check-in uses isLoadingList for this, as the member list does.
 * A fetch of members sets its flags at the start, and its answer goes through takePage, which
 * decides from listed whether the page extends the list or begins it anew.
 */
import type { MembersQuery } from '@/api/endpoints/community';
import type { ClassicPerson } from '@/api/records/community';
import {
  joinPages,
  LOADED,
  type MemberPages,
  NO_PAGES,
  takePage,
} from '@/community/slices/memberPages';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type CommunityState = MemberPages & {
  isJoined: boolean;
  /** Of joining: 1 the invitation, 2 the picture, 3 the members. 0 while nobody has said, -1 when nobody could. */
  step: number;
  isLoadingJoin: boolean;
  isLoadingLeave: boolean;
  /** The last join was refused. */
  isError: boolean;
  isRequestingToJoin: boolean;
  isJoinRequested: boolean;

  /** What the members are searched for. */
  query: MembersQuery;
  /** Those who match, as far as they have come. */
  attendeesList: ClassicPerson[];
  /**
   * How many match on the server, which can be more than attendeesList holds so far.
   */
  total: number;

  whoViewedList: ClassicPerson[];
  /** People who were looked up one by one. */
  singleAttendees: ClassicPerson[];
  /**
   * The member whose lead mark is being saved, or '' while there is none.
   */
  markingAsLeadId: number | '';
};

const initialState: CommunityState = {
  isJoined: false,
  step: 0,
  isLoadingJoin: false,
  isLoadingLeave: false,
  isError: false,
  isRequestingToJoin: false,
  isJoinRequested: false,
  query: { q: '' },
  attendeesList: [],
  total: 0,
  ...NO_PAGES,
  whoViewedList: [],
  singleAttendees: [],
  markingAsLeadId: '',
};

const idOf = ({ id }: ClassicPerson) => id;

/** The classic community of the open event. */
export const communityReducer = eventScoped<CommunityState>(initialState, (state, action) => {
  const { type, payload } = action;
  switch (type) {
    case types.EVENT_CHECK_IN_COMMUNITY_START:
      // A new try lifts the -1 of a failed one back to 0. Steps 1 to 3 stay, so a repeated check
      // doesn't move somebody who is already further.
      return { ...state, isLoadingList: true, step: Math.max(state.step, 0) };
    case types.EVENT_CHECK_IN_COMMUNITY_ONLINE: {
      const joined = state.step === 2 ? 2 : 3; // who has just joined is still asked for a picture
      // With a true payload step 0 becomes 3 and 2 stays 2; with a false one every step becomes 1.
      return { ...state, isLoadingList: false, isJoined: payload, step: payload ? joined : 1 };
    }
    // Only 0 turns into -1 here. The start has already made 0 of an earlier -1, so a second
    // failure ends at -1 again.
    case types.EVENT_CHECK_IN_COMMUNITY_ERROR:
      // What is known of this event still holds.
      return { ...state, isLoadingList: false, step: state.step || -1 };

    case types.EVENT_JOIN_COMMUNITY_START:
      return { ...state, isLoadingJoin: true, isError: false };
    case types.EVENT_JOIN_COMMUNITY_ONLINE:
      return { ...state, isLoadingJoin: false, isJoined: true, step: 2, isJoinRequested: false };
    case types.EVENT_JOIN_COMMUNITY_ERROR:
      // The step stays as it was, so the person can try again from the same place.
      return { ...state, isLoadingJoin: false, isError: true };
    case types.EVENT_COMMUNITY_RESET_ERROR:
      return { ...state, isError: false };
    case types.EVENT_COMMUNITY_GO_TO_COMMUNITY:
      return { ...state, step: 3 };
    case types.JOIN_REQUEST_START:
      return { ...state, isRequestingToJoin: true };
    case types.JOIN_REQUEST_SUCCESS:
      return { ...state, isRequestingToJoin: false, isJoinRequested: true };
    case types.JOIN_REQUEST_FAIL:
      return { ...state, isRequestingToJoin: false };

    case types.EVENT_LEAVE_COMMUNITY_START:
      return { ...state, isLoadingLeave: true };
    case types.EVENT_LEAVE_COMMUNITY_ONLINE: {
      const { query, listed } = initialState;
      const left = { ...state, isLoadingLeave: false, isJoined: false, step: 1, query };
      // The list and listed are emptied together, because takePage compares a new page with both.
      // In a public community both stay while the query is reset: if listed still has the text
      // 'an', the next first page for '' begins the list anew.
      return payload.isPublic ? left : { ...left, attendeesList: [], listed };
    }
    case types.EVENT_LEAVE_COMMUNITY_ERROR:
      return { ...state, isLoadingLeave: false };

    case types.EVENT_COMMUNITY_UPDATE_QUERY:
      return { ...state, query: { ...state.query, ...payload } };
    case types.GET_COMMUNITY_ATTENDEES_START:
      // LOADED comes first, so flags of an earlier fetch don't linger beside those that the
      // payload sets.
      return { ...state, ...LOADED, ...payload };
    case types.GET_COMMUNITY_ATTENDEES_ONLINE: {
      const { users, total } = payload.data;
      // Viewers have a list of their own and don't go through takePage, so listed keeps describing
      // attendeesList. The person with payload.userId is left out.
      if (payload.isWhoViewedCard) {
        return { ...state, whoViewedList: users.filter(({ id }) => id !== payload.userId) };
      }
      // The total is kept with the page, so that the next first page can be compared with it: 5
      // before and 4 now begins the list anew.
      const asked = { ...payload.asked, total };
      const { people, listed } = takePage(state, state.attendeesList, users, asked, idOf);
      return { ...state, ...LOADED, listed, attendeesList: people, total };
    }
    case types.GET_COMMUNITY_ATTENDEES_OFFLINE:
      return { ...state, ...LOADED };

    // The new person is passed as the held list, so they come first and replace an older entry
    // with the same id.
    case types.ADD_ATTENDEE:
      return {
        ...state,
        singleAttendees: joinPages([payload.attendee], state.singleAttendees, idOf),
      };
    case types.MARK_AS_LEAD_START:
      // The answer is applied to this id, so it has to stay until then.
      return { ...state, markingAsLeadId: payload };
    case types.MARK_AS_LEAD_ONLINE: {
      const { markAsLead: myLead, shouldRemoveFromList: isGone } = payload;
      // An empty array drops the member from the result: with 1, 2 and 3 listed and 2 being
      // marked, isGone leaves 1 and 3.
      const attendeesList = state.attendeesList.flatMap((one) =>
        one.id !== state.markingAsLeadId ? one : isGone ? [] : { ...one, myLead },
      );
      return { ...state, attendeesList, markingAsLeadId: '' };
    }
    case types.MARK_AS_LEAD_OFFLINE:
      return { ...state, markingAsLeadId: '' };
    default:
      return state;
  }
});
