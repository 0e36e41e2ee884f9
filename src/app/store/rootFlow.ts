import { all, takeLatest } from 'redux-saga/effects';
import {
  fetchCommunityMembers,
  getCommunityMembersByFilter,
} from '@/community/services/classicMembers';
import { checkInCommunityFlow, joinCommunityFlow } from '@/community/services/classicMembership';
import { giveUpEntryFlow } from '@/events/services/enterEvent';
import { goToEventFlow } from '@/events/services/goToEventFlow';
import { goToMyEventsFlow } from '@/events/services/goToMyEventsFlow';
import { onError } from '@/foundation/errors/onError';
import * as types from '@/foundation/store/actionTypes';
import type { ActionType, StoreAction } from '@/foundation/store/types';
import { completeVerifyFlow, handleGoToEventDeepLinkFlow } from '@/login/services/linkFlows';
import { verifyProcessFlow } from '@/login/services/verifyProcessFlow';

type Flows = { [Type in ActionType]?: (action: StoreAction<Type>) => Generator };

/** The flow that each command starts. */
const flows: Flows = {
  [types.EVENT_COMMUNITY_FETCH_BY_FILTER]: getCommunityMembersByFilter,
  [types.EVENT_COMMUNITY_FETCH_BY_QUERY]: fetchCommunityMembers,
  [types.EVENT_CHECK_IN_COMMUNITY]: checkInCommunityFlow,
  [types.EVENT_JOIN_COMMUNITY]: joinCommunityFlow,
};

/** Whoever takes one of these ways into an event has left the other. */
const waysIn: Flows = {
  [types.VERIFY_USER]: verifyProcessFlow,
  [types.COMPLETE_VERIFY_USER]: completeVerifyFlow,
  [types.HANDLE_GO_TO_EVENT_DEEP_LINK]: handleGoToEventDeepLinkFlow,
  [types.AUTHORIZE_TO_MY_EVENTS]: goToMyEventsFlow,
  [types.AUTHORIZE_TO_EVENT]: goToEventFlow,
  [types.GIVE_UP_ENTRY]: giveUpEntryFlow,
};

const oneByOne = Object.entries(flows).map(([type, flow]): Flows => ({ [type]: flow }));

const flowFor = <Type extends ActionType>(group: Flows, type: Type, action: StoreAction<Type>) =>
  group[type]?.(action);

/**
 * Runs the latest command of a group: a newer one ends the flow of the one before. A flow that
 * fails is reported, and the other flows go on.
 */
const runLatest = (group: Flows) =>
  takeLatest(Object.keys(group), function* (action: StoreAction) {
    try {
      yield* flowFor(group, action.type, action) ?? [];
    } catch (error) {
      onError({ error });
    }
  });

export function* rootFlow(groups = [...oneByOne, waysIn]) {
  yield all(groups.map(runLatest));
}
