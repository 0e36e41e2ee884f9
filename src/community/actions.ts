/*
 * Gathers the store actions of the community in one place: some are passed on from the services
 * that carry them out, some come from a slice, and a few are built here. The plain creators only
 * describe a change for the reducers. The two thunks at the end start requests for an event and
 * return nothing, so a caller can't learn from them when the data has arrived, or whether it has.
 */
import { ANEW } from '@/api/queryService';
import type { AccountProfile } from '@/api/records/profiles';
import { hasMatchmaking } from '@/community/matchmakingSelectors';
import type { CommunityPayloads } from '@/community/payloads';
import type { ProfileFormValues } from '@/community/profileFields';
import { checkInCommunity } from '@/community/services/classicMembership';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
import {
  getUserNetworkingProfileAction,
  getVenueUserProfileDetails,
} from '@/community/services/readProfile';
import { matchingCommunityReducer } from '@/community/slices/matchingCommunity';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

export {
  fetchSingleAttendee,
  fetchWhoViewedMyProfile,
  markOrUnmarkAsLead,
} from '@/community/services/classicMembers';
export { checkInCommunity, joinCommunity } from '@/community/services/classicMembership';
export { getProfileSettings, updateProfileSettings } from '@/community/services/profileSettings';
export {
  getUserNetworkingProfileAction,
  getUserProfileData,
  getVenueUserProfileDetails,
} from '@/community/services/readProfile';
export {
  getPeopleByUserProfileIds,
  searchEventAttendees,
  togglePeople,
} from '@/community/services/venuePeople';
export { openTab as navigateToCommunity } from '@/foundation/navigation/openTab';

/**
 * The slice makes these creators from its reducers; they are taken out here so that callers find
 * them beside the other actions.
 */
export const { markInterestsAsShown, setImageShown, setQueryArgs, clearFilters, clearQueryArgs } =
  matchingCommunityReducer.actions;

// The profile editor's form

export const resetEditProfileForm = (): StoreAction => ({ type: types.RESET_FORM });

export const autoFillEditProfileForm = (profile: AccountProfile): StoreAction => ({
  type: types.AUTO_FILL_FORM,
  payload: profile,
});

/** Holds what somebody changed in the editor of an event. An empty draft lets the last one go. */
export const keepProfileDraft = (eventId: number, draft: ProfileFormValues): StoreAction => ({
  type: types.KEEP_PROFILE_DRAFT,
  payload: { eventId, draft },
});

/**
 * Carries the list and the primary address in one action, so that a reducer can change both in a
 * single step.
 */
export const updateUserEmailsOnLogin = (
  emails: AccountProfile['emails'],
  primaryEmail: string,
): StoreAction => ({ type: types.UPDATE_EMAILS, payload: { emails, primaryEmail } });

/**
 * Fetches what the pages about people show first, whichever of them the event has. Nobody waits for
 * it.
 */
export const loadPeople =
  (community: CommunityPayloads['EVENT_CHECK_IN_COMMUNITY']): AsyncAction =>
  (dispatch) => {
    const { eventId } = community;
    const { getJoinCommunityPeople } = matchmakingPeopleService.endpoints;
    const { getProfile, getAttributes } = profileService.endpoints;
    // None of the six dispatches is awaited, so none may count on the result of one above it.
    dispatch(getVenueUserProfileDetails(eventId));
    dispatch(getUserNetworkingProfileAction(eventId));
    dispatch(getJoinCommunityPeople.initiate({ eventId }, ANEW));
    dispatch(getProfile.initiate({ eventId }, ANEW));
    dispatch(getAttributes.initiate({ eventId }, ANEW));
    dispatch(checkInCommunity(community));
  };

/** Fetches how others see the person at the event, unless that is on its way. */
export const loadShownPerson =
  (eventId: number): AsyncAction =>
  (dispatch, getState) => {
    const state = getState();
    // The two branches fill different places: the query cache of `profileService`, or the
    // `userProfile` state. In the second, `isLoading` is what keeps a repeated call from starting
    // the same request again.
    if (hasMatchmaking(state)) {
      // Nothing here would ever release a subscription, so none is taken. Without a forced
      // refetch, `initiate` also reuses an answer that is cached or a request that is running.
      dispatch(profileService.endpoints.getProfile.initiate({ eventId }, { subscribe: false }));
    } else if (!state.userProfile.isLoading) dispatch(getVenueUserProfileDetails(eventId));
  };
