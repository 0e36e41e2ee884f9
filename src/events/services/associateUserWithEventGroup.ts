import { all } from 'redux-saga/effects';
import { addToEventGroupLoginCreds, getEventGroupTokensFromStorage } from '@/api/credentials';
import { attachUserToEventGroup, getEventGroupTokens } from '@/api/endpoints/eventGroups';
import { getEventGroupSettings } from '@/api/groupSettings';
import type { AccountProfile } from '@/api/records/profiles';
import {
  autoFillEditProfileForm,
  getProfileSettings,
  getUserProfileData,
  resetEditProfileForm,
  updateUserEmailsOnLogin,
} from '@/community/actions';
import { changeGroup } from '@/events/services/currentGroup';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { put, runAction, waitFor } from '@/foundation/store/waitFor';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

type Id = number | string;

async function signInToGroup(eventGroupId: Id) {
  if ((await getEventGroupTokensFromStorage(eventGroupId))?.access_token) return;
  trackEvent(trackingActions.joinEventGroup, trackingTypes.eventGroup);
  const email = await getCurrentEmail();
  if (!email) throw new Error('Nobody is signed in');
  const tokens = await getEventGroupTokens({ email, eventGroupId });
  await addToEventGroupLoginCreds(tokens, email, null, eventGroupId);
}

/** The person as a group knows them. */
export type Member = { profile: AccountProfile; isNewUser: boolean };

/** Makes the person a member of the group, with a login to it. The current group stays. */
export function* joinGroup(eventGroupId: Id): Generator<unknown, Member> {
  const profile = yield* waitFor(attachUserToEventGroup, eventGroupId);
  yield* waitFor(signInToGroup, eventGroupId);
  return { profile, isNewUser: profile.status === 'generated' };
}

/** Joins the group, makes it the current one and fetches what it knows of itself and the person. */
export function* associateUserWithEventGroup(eventGroupId: Id, { withSettings = true } = {}) {
  const member = yield* joinGroup(eventGroupId);
  yield* runAction(changeGroup(eventGroupId));
  yield all([
    runAction(getUserProfileData()),
    runAction(getProfileSettings()),
    withSettings ? waitFor(getEventGroupSettings, eventGroupId) : null,
  ]);
  return member;
}

/** A person who is new to the group finds their profile filled in as far as it is known. */
export function* createUserProfile(profile: AccountProfile) {
  yield put(resetEditProfileForm());
  yield put(autoFillEditProfileForm(profile));
  yield put(updateUserEmailsOnLogin(profile.emails, profile.primaryEmail));
}
