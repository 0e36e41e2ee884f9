/*
 * Carries out the check, the join, the request to join and the leaving of an event's classic
 * community, and reports the stages to the store. The check runs through `forOpenEvent` under the
 * name 'classicMembership', and a successful join outdates that same name before it asks for the
 * members. A failed join starts the check again, so the server decides whether the person is in.
 * Leaving hands `changeMembership` the same check.
 */
import {
  hasJoinedCommunity,
  joinCommunityRequest,
  joinEventCommunity,
  leaveEventCommunity,
} from '@/api/endpoints/community';
import type { CommunityPayloads } from '@/community/payloads';
import { changeMembership } from '@/community/services/changeMembership';
import { fetchMembersPage, fetchWhoViewedMyProfile } from '@/community/services/classicMembers';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent, outdate } from '@/foundation/event/forOpenEvent';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';
import { put, readStore, runAction, waitFor } from '@/foundation/store/waitFor';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

// To be, or not to be, in an event's classic community

/** Finds out whether the person has joined it, and who else has. */
export const checkInCommunity = (
  payload: CommunityPayloads['EVENT_CHECK_IN_COMMUNITY'],
): StoreAction => ({ type: types.EVENT_CHECK_IN_COMMUNITY, payload });

export function* checkInCommunityFlow({
  payload: { eventId, isPublic },
}: StoreAction<'EVENT_CHECK_IN_COMMUNITY'>): Generator<unknown, void> {
  yield put({ type: types.EVENT_CHECK_IN_COMMUNITY_START });
  // The answer becomes a thunk because two steps hang on it: the membership is stored first, then
  // the members are fetched. With `isJoined` false and `isPublic` true they are still fetched;
  // with both false they are not.
  const ask = async (): Promise<AsyncAction> => {
    const isJoined = await hasJoinedCommunity(eventId);
    return (dispatch) => {
      dispatch({ type: types.EVENT_CHECK_IN_COMMUNITY_ONLINE, payload: isJoined });
      if (isJoined || isPublic) dispatch(fetchMembersPage());
    };
  };
  const failed = types.EVENT_CHECK_IN_COMMUNITY_ERROR;
  yield* runAction(forOpenEvent({ name: 'classicMembership', eventId, ask, failed }));
}

/** A public community takes people in without a code. */
export const joinCommunity = (payload: CommunityPayloads['EVENT_JOIN_COMMUNITY']): StoreAction => ({
  type: types.EVENT_JOIN_COMMUNITY,
  payload,
});

export function* joinCommunityFlow({
  payload: { eventId, code },
}: StoreAction<'EVENT_JOIN_COMMUNITY'>): Generator<unknown, void> {
  // Read again after each wait, since the person may have opened another event while the request
  // was on its way.
  const isOpen = (state: RootState) => eventIdSelector(state) === eventId;
  yield put({ type: types.EVENT_JOIN_COMMUNITY_START });
  try {
    yield* waitFor(joinEventCommunity, eventId, code);
    // EVENT_JOIN_COMMUNITY_ONLINE carries no event id, so sent after a switch it would speak of
    // the wrong event.
    if (!(yield* readStore(isOpen))) return;
    yield put({ type: types.EVENT_JOIN_COMMUNITY_ONLINE });
    // A check asked before the join could still answer that the person is out, and so has to be
    // outdated before anything else is fetched.
    yield* runAction(outdate('classicMembership'));
    yield put(fetchMembersPage());
    yield put(fetchWhoViewedMyProfile());
  } catch (error) {
    if (!(yield* readStore(isOpen))) return;
    yield put({ type: types.EVENT_JOIN_COMMUNITY_ERROR });
    // Read only after the test above, so this is the privacy of the event they tried to join.
    const { privacy } = yield* readStore(getEvent);
    // They may be in all the same: then only the answer was lost.
    yield put(checkInCommunity({ eventId, isPublic: privacy === 'PUBLIC' }));
    if (isConnectionFailure(error)) {
      yield put({ type: types.EVENT_COMMUNITY_RESET_ERROR }); // nobody has refused the code
      showToast(errors.noConnection);
    } else if (!code) {
      // Without a code there was nothing to mistype, so the refusal is reported. With one, the
      // error state set above is all that follows.
      onError({ error, errorType: ERROR_TYPES.joinCommunityError });
    }
  }
}

export const resetError = (): StoreAction => ({ type: types.EVENT_COMMUNITY_RESET_ERROR });

/** Leads on from the question for a picture. */
export const goToCommunity = (): StoreAction => ({ type: types.EVENT_COMMUNITY_GO_TO_COMMUNITY });

/** Asks the organiser to be let in. Says whether the request has arrived. */
export const requestCommunityJoin = (eventId: number) =>
  changeMembership(eventId, {
    start: { type: types.JOIN_REQUEST_START },
    ask: () => joinCommunityRequest(eventId),
    done: { type: types.JOIN_REQUEST_SUCCESS },
    failed: { type: types.JOIN_REQUEST_FAIL },
  });

export const leaveCommunity =
  (eventId: number, isPublic: boolean): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const hasLeft = await dispatch(
      changeMembership(eventId, {
        start: { type: types.EVENT_LEAVE_COMMUNITY_START },
        ask: () => leaveEventCommunity(eventId),
        done: { type: types.EVENT_LEAVE_COMMUNITY_ONLINE, payload: { isPublic } },
        failed: { type: types.EVENT_LEAVE_COMMUNITY_ERROR },
        // Carries `isPublic` along, as the check needs it to decide whether members may be fetched
        // for somebody who is out.
        check: (inner) => inner(checkInCommunity({ eventId, isPublic })),
      }),
    );
    if (hasLeft && isPublic) dispatch(fetchMembersPage()); // the invitation shows who is still there
  };
