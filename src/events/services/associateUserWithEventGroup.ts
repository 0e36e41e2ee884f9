import { all } from 'redux-saga/effects';
import { addToEventGroupLoginCreds, getEventGroupTokensFromStorage } from '@/api/credentials';
import {
  attachUserToEvent,
  attachUserToEventGroup,
  getEventGroupTokens,
} from '@/api/endpoints/eventGroups';
import type { AccountProfile } from '@/api/records/profiles';
import {
  autoFillEditProfileForm,
  getProfileSettings,
  getUserProfileData,
  resetEditProfileForm,
  updateUserEmailsOnLogin,
} from '@/community/actions';
import { changeGroup } from '@/events/services/currentGroup';
import { getEventGroupSettings } from '@/events/services/groupSettings';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import type { AsyncAction } from '@/foundation/store/types';
import { runAction, waitFor } from '@/foundation/store/waitFor';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

type Id = number | string;

export const isKnownInGroup = async (eventGroupId: Id) =>
  Boolean((await getEventGroupTokensFromStorage(eventGroupId))?.access_token);

async function signInToGroup(eventGroupId: Id) {
  if (await isKnownInGroup(eventGroupId)) return;
  trackEvent(trackingActions.joinEventGroup, trackingTypes.eventGroup);
  const email = await getCurrentEmail();
  if (!email) throw new Error('Nobody is signed in');
  const tokens = await getEventGroupTokens({ email, eventGroupId });
  await addToEventGroupLoginCreds(tokens, email, null, eventGroupId);
}

/** Makes the person a member of the group, with a login to it. The current group stays. */
async function joinGroup(eventGroupId: Id) {
  const profile = await attachUserToEventGroup(eventGroupId);
  await signInToGroup(eventGroupId);
  return { profile, isNewUser: profile.status === 'generated' };
}

/** The same for an event of the group. */
export async function joinEvent(eventGroupId: Id, eventId: number) {
  const member = await joinGroup(eventGroupId);
  await attachUserToEvent(eventId);
  return member;
}

/** Joins the group, makes it the current one and fetches what it knows of itself and the person. */
export function* associateUserWithEventGroup(eventGroupId: Id) {
  const member = yield* waitFor(joinGroup, eventGroupId);
  yield* runAction(changeGroup(eventGroupId));
  yield all([
    runAction(getUserProfileData()),
    runAction(getProfileSettings()),
    waitFor(getEventGroupSettings, eventGroupId),
  ]);
  return member;
}

/** A person who is new to the group finds their profile filled in as far as it is known. */
export const createUserProfile =
  (profile: AccountProfile): AsyncAction =>
  (dispatch) => {
    dispatch(resetEditProfileForm());
    dispatch(autoFillEditProfileForm(profile));
    dispatch(updateUserEmailsOnLogin(profile.emails, profile.primaryEmail));
  };
