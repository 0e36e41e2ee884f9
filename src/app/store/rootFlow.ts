import { all, takeLatest } from 'redux-saga/effects';
import {
  checkInCommunity,
  fetchCommunityMembers,
  getCommunityMembersByFilter,
  joinCommunity,
} from '@/community/flows';
import { goToEventFlow, goToMyEventsFlow } from '@/events/flows';
import { onError } from '@/foundation/errors/onError';
import * as types from '@/foundation/store/actionTypes';
import { completeVerifyFlow, handleGoToEventDeepLinkFlow, verifyProcessFlow } from '@/login/flows';

// biome-ignore lint/suspicious/noExplicitAny: each flow knows what its own action carries
type Flow = (action: any) => Generator;

/** The flow that each command starts. */
const flows: Record<string, Flow> = {
  [types.EVENT_COMMUNITY_FETCH_BY_FILTER]: getCommunityMembersByFilter,
  [types.EVENT_COMMUNITY_FETCH_BY_QUERY]: fetchCommunityMembers,
  [types.EVENT_CHECK_IN_COMMUNITY]: checkInCommunity,
  [types.EVENT_JOIN_COMMUNITY]: joinCommunity,
  [types.VERIFY_USER]: verifyProcessFlow,
  [types.COMPLETE_VERIFY_USER]: completeVerifyFlow,
  [types.HANDLE_GO_TO_EVENT_DEEP_LINK]: handleGoToEventDeepLinkFlow,
  [types.AUTHORIZE_TO_MY_EVENTS]: goToMyEventsFlow,
  [types.AUTHORIZE_TO_EVENT]: goToEventFlow,
};

/** A flow that fails is reported, and the other flows go on. */
const safely = (flow: Flow): Flow =>
  function* (action) {
    try {
      yield* flow(action);
    } catch (error) {
      onError({ error });
    }
  };

/** Runs the latest command of each kind: a newer one ends the flow of the one before. */
export function* rootFlow(started = flows) {
  yield all(Object.entries(started).map(([type, flow]) => takeLatest(type, safely(flow))));
}
