import {
  getUserNetworkingAttributes,
  getUserNetworkingProfile,
  getUserProfile,
  getUserSettings,
  getVenueUserProfile,
} from '@/api/endpoints/profiles';
import type { AccountProfile } from '@/api/records/profiles';
import type { CommunityPayloads } from '@/community/payloads';
import { checkInCommunity } from '@/community/services/classicMembership';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
import { matchingCommunityReducer } from '@/community/slices/matchingCommunity';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

export {
  fetchSingleAttendee,
  fetchWhoViewedMyProfile,
  markOrUnmarkAsLead,
} from '@/community/services/classicMembers';
export { checkInCommunity, joinCommunity } from '@/community/services/classicMembership';
export {
  getPeopleByUserProfileIds,
  searchEventAttendees,
  togglePeople,
} from '@/community/services/venuePeople';
export { openTab as navigateToCommunity } from '@/foundation/navigation/openTab';

export const { markInterestsAsShown, setImageShown, setQueryArgs, clearFilters, clearQueryArgs } =
  matchingCommunityReducer.actions;

// Each of these fetches a part of the person's profile into the store. None of them fails.

export const getUserProfileData = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const askedIn = getState().eventData.eventGroupId;
  dispatch({ type: types.USER_PPROFILE_LOADING });
  try {
    const data = await getUserProfile();
    const hasLeft = askedIn && askedIn !== getState().eventData.eventGroupId;
    if (!hasLeft) dispatch({ type: types.USER_PROFILE_ONLINE, payload: { data } });
  } catch (error) {
    onError({ error });
  }
  dispatch({ type: types.USER_PROFILE_LOADING_STOPPED });
};

export const getProfileSettings = (): AsyncAction<Promise<void>> => async (dispatch) => {
  try {
    const payload = await getUserSettings();
    dispatch({ type: types.UPDATE_PROFILE_SETTINGS_ONLINE, payload });
  } catch (error) {
    onError({ error });
  }
};

export const getVenueUserProfileDetails =
  (eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.USER_PPROFILE_LOADING });
    const ask = async (): Promise<StoreAction> => {
      const data = await getVenueUserProfile(eventId);
      return { type: types.USER_VENUE_PROFILE_ONLINE, payload: { data } };
    };
    await dispatch(forOpenEvent(eventId, ask));
    dispatch({ type: types.USER_PROFILE_LOADING_STOPPED });
  };

export const getUserNetworkingProfileAction =
  (eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.USER_NETWORKING_PROFILE_LOADING, payload: true });
    const ask = async (): Promise<StoreAction> => {
      const [profile, attributes] = await Promise.all([
        getUserNetworkingProfile(eventId),
        getUserNetworkingAttributes(eventId),
      ]);
      return { type: types.GET_USER_NETWORKING_PROFILE, payload: { profile, attributes } };
    };
    await dispatch(forOpenEvent(eventId, ask));
    dispatch({ type: types.USER_NETWORKING_PROFILE_LOADING, payload: false });
  };

// The profile editor's form

export const resetEditProfileForm = (): StoreAction => ({ type: types.RESET_FORM });

export const autoFillEditProfileForm = (profile: AccountProfile): StoreAction => ({
  type: types.AUTO_FILL_FORM,
  payload: profile,
});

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
    const anew = { forceRefetch: true, subscribe: false };
    const { getJoinCommunityPeople } = matchmakingPeopleService.endpoints;
    const { getProfile, getAttributes } = profileService.endpoints;
    dispatch(getVenueUserProfileDetails(eventId));
    dispatch(getUserNetworkingProfileAction(eventId));
    dispatch(getJoinCommunityPeople.initiate({ eventId }, anew));
    dispatch(getProfile.initiate({ eventId }, anew));
    dispatch(getAttributes.initiate({ eventId }, anew));
    dispatch(checkInCommunity(community));
  };
