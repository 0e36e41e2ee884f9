import { getEventTabsData } from '@/api/eventTabs';
import { checkInCommunity, getVenueUserProfileDetails } from '@/community/actions';
import { memberListSelector } from '@/community/memberSelectors';
import { fetchAttendees, fetchMembersPage } from '@/community/services/classicMembers';
import { searchEventAttendees, setJoinStep } from '@/community/services/venuePeople';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import {
  eventIdSelector,
  getEvent,
  getIsVenueCommunityEnabled,
} from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';

// What can be done with the list of members, in the classic community and in the directory

/** Finds out whether the person is one of them. */
export const checkMembership = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const { id: eventId, privacy } = getEvent(getState());
  if (!getIsVenueCommunityEnabled(getState())) {
    const { id: userId = 0 } = getState().userProfile.person;
    dispatch(checkInCommunity({ userId, eventId, isPublic: privacy === 'PUBLIC' }));
    return;
  }
  dispatch(setJoinStep(0));
  await dispatch(getVenueUserProfileDetails(eventId));
  const isSameEvent = eventIdSelector(getState()) === eventId;
  if (isSameEvent && getState().people.step === 0) dispatch(setJoinStep(-1));
};

export const searchMembers =
  (text: string): AsyncAction =>
  (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    const search = { eventId, query: text, page: 0, isLoadingList: true };
    if (getIsVenueCommunityEnabled(getState())) dispatch(searchEventAttendees(search));
    else dispatch(fetchAttendees({ q: text }));
  };

const fetchPage =
  (offset: number, why: { isRefreshing?: true; isInfinite?: true }): AsyncAction =>
  (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    const page = offset / ATTENDEES_FETCH_COUNT;
    if (getIsVenueCommunityEnabled(getState()))
      dispatch(searchEventAttendees({ eventId, page, ...why }));
    else dispatch(fetchMembersPage(why));
  };

export const refreshMembers = (): AsyncAction => (dispatch) => {
  dispatch(getEventTabsData());
  dispatch(fetchPage(0, { isRefreshing: true }));
};

/** Milliseconds. A page that has just failed is not asked for again in the same breath. */
const BREATH = 1000;
let lastAsked = 0;

/** Fetches the next page, unless there is none or something else is on its way. */
export const fetchMoreMembers = (): AsyncAction => (dispatch, getState) => {
  const { next, isOnItsWay, isMissing } = memberListSelector(getState());
  if (!next || isOnItsWay || (isMissing && Date.now() - lastAsked < BREATH)) return;
  lastAsked = Date.now();
  dispatch(fetchPage(next, { isInfinite: true }));
};
