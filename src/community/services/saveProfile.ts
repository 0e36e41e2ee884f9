import {
  getHeldAccount,
  getHeldAttributes,
  getHeldVenueProfile,
  updateUserNetworkingProfile,
  updateUserProfile,
  updateVenueUserProfile,
} from '@/api/endpoints/profiles';
import { causeOf } from '@/api/failures';
import { type AccountProfile, VenueProfile } from '@/api/records/profiles';
import * as v from '@/api/valibot';
import { userMatchmakingProfileObjectSelector } from '@/community/matchmakingSelectors';
import { profileService } from '@/community/services/profileService';
import { getVenueUserProfileDetails } from '@/community/services/readProfile';
import { saveWhole, withAttributes } from '@/community/services/saveWhole';
import type { AttributeChange, EditProfileValues } from '@/community/types';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { outdate } from '@/foundation/event/forOpenEvent';
import { eventIdSelector, getIsVenueEnabled } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

/** Changes the person's entry in the people directory of an event. */
export const updateVenueProfileDetails =
  (eventId: number, changed: Partial<VenueProfile>): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const data = await saveWhole({
      read: () => getHeldVenueProfile(eventId),
      change: (held) => ({ ...held, ...changed }),
      write: async (entry) => {
        await updateVenueUserProfile(eventId, entry);
        return v.parse(VenueProfile, entry);
      },
    });
    if (eventIdSelector(getState()) !== eventId) return;
    dispatch({ type: types.USER_VENUE_PROFILE_ONLINE, payload: { data } });
    dispatch(outdate('venueProfile'));
  };

/** Changes the person's account in the group of the open event, whichever is open next. */
export const changeAccount =
  (
    changed: Partial<AccountProfile>,
    tidied = (account: object) => account,
  ): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const inGroup = getState().eventData.eventGroupId;
    const data = await saveWhole({
      read: () => getHeldAccount(inGroup),
      change: (held) => ({ ...held, ...changed }),
      write: (account) => updateUserProfile(tidied(account), inGroup),
    });
    if (getState().eventData.eventGroupId !== inGroup) return;
    dispatch({ type: types.USER_PROFILE_ONLINE, payload: { data } });
    dispatch(outdate('account'));
  };

/** Tells the person when a save fails, and the editor whether it was done. */
const told =
  (
    save: AsyncAction<Promise<void>>,
    errorType: string = ERROR_TYPES.saveProfileFailed,
  ): AsyncAction<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(save);
      return true;
    } catch (error) {
      onError({ error, errorType, isAwaited: true });
      return false;
    }
  };

/** The account takes a text as emptied when it is left out. */
const withoutEmptied = (account: object) =>
  Object.fromEntries(Object.entries(account).filter(([, value]) => value !== ''));

/** Saves what somebody changed in the classic editor. */
export const submitEditProfile =
  (change: Partial<EditProfileValues>): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.SAVE_USER_PROFILE_START });
    const save = getIsVenueEnabled(getState())
      ? told(
          updateVenueProfileDetails(eventIdSelector(getState()), change),
          ERROR_TYPES.venueProfileDetailsUpdateFailed,
        )
      : told(changeAccount(change, withoutEmptied));
    const isSaved = await dispatch(save);
    dispatch({ type: types.USER_PROFILE_LOADING_STOPPED });
    return isSaved;
  };

/** Changes fields that the organiser defined, where the event has a networking profile. */
export const changeNetworkingProfile =
  (eventId: number, changed: AttributeChange[]): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const profile = await saveWhole({
      read: () => getHeldAttributes(eventId),
      change: withAttributes(changed),
      write: (all) => updateUserNetworkingProfile(eventId, all),
    });
    if (eventIdSelector(getState()) !== eventId) return;
    const { userNetworkingProfileAttributes: attributes } = getState().userProfile;
    dispatch({ type: types.GET_USER_NETWORKING_PROFILE, payload: { profile, attributes } });
    dispatch(outdate('networkingProfile'));
  };

/** Saves what somebody changed in the networking editor. */
export const updateUserNetworkingProfileAction =
  (changed: AttributeChange[]): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    dispatch({ type: types.USER_NETWORKING_PROFILE_LOADING, payload: true });
    const isSaved = await dispatch(told(changeNetworkingProfile(eventId, changed)));
    dispatch({ type: types.USER_NETWORKING_PROFILE_LOADING, payload: false });
    // The entry in the directory is made of the same fields. Nobody waits for it.
    if (isSaved) dispatch(getVenueUserProfileDetails(eventId));
    return isSaved;
  };

/**
 * Saves what somebody changed in the matchmaking editor. Interests that the networking editor has hidden
 * are shown again with it: here nobody could do that.
 */
export const updateMatchmakingProfile = (changed: AttributeChange[]) =>
  told(async (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    const { interests } = userMatchmakingProfileObjectSelector(getState());
    const isHidden = interests?.visibility === FIELD_VISIBILITY.private;
    const shown = { key: 'interests', visibility: FIELD_VISIBILITY.public };
    const data = isHidden ? [shown, ...changed] : changed;
    const { updateProfileAttributes } = profileService.endpoints;
    const { error } = await dispatch(updateProfileAttributes.initiate({ eventId, data }));
    if (error) throw causeOf(error);
  });
