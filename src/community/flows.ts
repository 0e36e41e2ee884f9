import { put } from 'redux-saga/effects';
import {
  EVENT_CHECK_IN_COMMUNITY_ERROR,
  EVENT_JOIN_COMMUNITY_ERROR,
  GET_COMMUNITY_ATTENDEES_OFFLINE,
} from '@/foundation/store/actionTypes';

/** No community answers yet, so each of its commands ends as one that failed. */
const endingWith = (type: string) =>
  function* () {
    yield put({ type });
  };

export const getCommunityMembersByFilter = endingWith(GET_COMMUNITY_ATTENDEES_OFFLINE);
export const fetchCommunityMembers = endingWith(GET_COMMUNITY_ATTENDEES_OFFLINE);
export const checkInCommunity = endingWith(EVENT_CHECK_IN_COMMUNITY_ERROR);
export const joinCommunity = endingWith(EVENT_JOIN_COMMUNITY_ERROR);
