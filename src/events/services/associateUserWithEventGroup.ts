import { all } from 'redux-saga/effects';
import {
  addToEventGroupLoginCreds,
  getCurrentEventGroupId,
  getEventGroupTokensFromStorage,
} from '@/api/credentials';
import { attachUserToEventGroup, getEventGroupTokens } from '@/api/endpoints/eventGroups';
import { getEventGroupSettings } from '@/api/groupSettings';
import { switchEventGroup } from '@/api/switchEventGroup';
import { getProfileSettings, getUserProfileData } from '@/community/actions';
import { markEventAsVisited } from '@/foundation/appSettings/slice';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import type { RootState } from '@/foundation/store/types';
import { put, readStore, runAction, waitFor } from '@/foundation/store/waitFor';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { isSameId } from '@/foundation/utilities/isSameId';

type Id = number | string;

async function signInToGroup(eventGroupId: Id) {
  if ((await getEventGroupTokensFromStorage(eventGroupId))?.access_token) return;
  trackEvent(trackingActions.joinEventGroup, trackingTypes.eventGroup);
  const email = await getCurrentEmail();
  if (!email) throw new Error('Nobody is signed in');
  const tokens = await getEventGroupTokens({ email, eventGroupId });
  await addToEventGroupLoginCreds(tokens, email, null, eventGroupId);
}

const getVisitedEvents = (state: RootState) => Object.values(state.appSettings.visitedEvents);
const getSettingsGroup = (state: RootState) => state.eventGroupConfig.eventGroupId;

/** Another group begins with an empty store. Only where the person has been before is kept. */
function* changeGroup(eventGroupId: Id) {
  const visited = yield* readStore(getVisitedEvents);
  yield* waitFor(switchEventGroup, eventGroupId);
  yield all(visited.map((id) => put(markEventAsVisited(id))));
}

/**
 * Makes the person a member of the group and the group the current one. Gives their profile as the
 * group knows it. An event that is held shows already: new settings would draw it all anew.
 */
export function* associateUserWithEventGroup(eventGroupId: Id, isHeld = false) {
  const profile = yield* waitFor(attachUserToEventGroup, eventGroupId);
  yield* waitFor(signInToGroup, eventGroupId);
  const isOtherGroup = !isSameId(yield* waitFor(getCurrentEventGroupId), eventGroupId);
  if (isOtherGroup) yield* changeGroup(eventGroupId); // comes with its settings
  const hasSettings = isSameId(yield* readStore(getSettingsGroup), eventGroupId);
  yield all([
    runAction(getUserProfileData()),
    runAction(getProfileSettings()),
    hasSettings && (isOtherGroup || isHeld) ? null : waitFor(getEventGroupSettings, eventGroupId),
  ]);
  return { profile, isNewUser: profile.status === 'generated' };
}
