import {
  getCommunityMembers,
  hasJoinedCommunity,
  joinEventCommunity,
} from '@/api/endpoints/community';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { RootState, StoreAction } from '@/foundation/store/types';
import { put, readStore, waitFor } from '@/foundation/store/waitFor';

/** Fetches whether the person has joined, and the first members where they may be seen. */
export function* checkInCommunityFlow({
  payload: { eventId, isPublic },
}: StoreAction<'EVENT_CHECK_IN_COMMUNITY'>): Generator<unknown, void> {
  yield put({ type: types.EVENT_CHECK_IN_COMMUNITY_START });
  try {
    const joined = yield* waitFor(hasJoinedCommunity, eventId);
    yield put({ type: types.EVENT_CHECK_IN_COMMUNITY_ONLINE, payload: joined });
    if (!joined && !isPublic) return;
    const data = yield* waitFor(getCommunityMembers, eventId, { count: ATTENDEES_FETCH_COUNT });
    yield put({ type: types.GET_COMMUNITY_ATTENDEES_ONLINE, payload: { data } });
  } catch (error) {
    onError({ error });
    yield put({ type: types.GET_COMMUNITY_ATTENDEES_OFFLINE });
  }
}

const getOwnId = (state: RootState) => state.userProfile.person.id;

/** Fetches those who looked at the person's profile. */
export function* getCommunityMembersByFilter({
  payload: { relation, count, isWhoViewedCard },
}: StoreAction<'EVENT_COMMUNITY_FETCH_BY_FILTER'>): Generator<unknown, void> {
  const eventId = yield* readStore(eventIdSelector);
  const userId = yield* readStore(getOwnId);
  try {
    const data = yield* waitFor(getCommunityMembers, eventId, { count, filter: relation });
    if (eventId !== (yield* readStore(eventIdSelector))) return; // another one was opened meanwhile
    yield put({
      type: types.GET_COMMUNITY_ATTENDEES_ONLINE,
      payload: { data, userId, isWhoViewedCard },
    });
  } catch (error) {
    onError({ error });
    yield put({ type: types.GET_COMMUNITY_ATTENDEES_OFFLINE });
  }
}

export function* joinCommunityFlow({
  payload: { eventId, code },
}: StoreAction<'EVENT_JOIN_COMMUNITY'>): Generator<unknown, void> {
  yield put({ type: types.EVENT_JOIN_COMMUNITY_START });
  try {
    yield* waitFor(joinEventCommunity, eventId, code);
    yield put({ type: types.EVENT_JOIN_COMMUNITY_ONLINE });
    const data = yield* waitFor(getCommunityMembers, eventId, { count: ATTENDEES_FETCH_COUNT });
    yield put({ type: types.GET_COMMUNITY_ATTENDEES_ONLINE, payload: { data } });
  } catch {
    yield put({ type: types.EVENT_JOIN_COMMUNITY_ERROR }); // a wrong code is no failure of the app
  }
}

/** The search by text belongs to the community's own page. Until there is one, it ends in nothing. */
export function* fetchCommunityMembers(): Generator {
  yield put({ type: types.GET_COMMUNITY_ATTENDEES_OFFLINE });
}
