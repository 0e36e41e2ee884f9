/*
 * Each thunk raises a loading flag, hands its request to forOpenEvent and lowers the flag when
 * that has ended. The request doesn't dispatch its answer but returns it as an action, which
 * leaves forOpenEvent to deal with it. The lowering simply follows the await, so it relies on
 * forOpenEvent resolving after a failed request too. The account and the directory entry share one
 * pair of loading actions; the networking profile has its own, with a boolean.
 */
import {
  getUserNetworkingAttributes,
  getUserNetworkingProfile,
  getUserProfile,
  getVenueUserProfile,
} from '@/api/endpoints/profiles';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

// Each of these fetches a part of the person's profile into the store. None of them fails.

export const getUserProfileData = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  dispatch({ type: types.USER_PPROFILE_LOADING });
  const ask = async (): Promise<StoreAction> => {
    const data = await getUserProfile();
    return { type: types.USER_PROFILE_ONLINE, payload: { data } };
  };
  await dispatch(forOpenEvent({ name: 'account', eventId: eventIdSelector(getState()), ask }));
  dispatch({ type: types.USER_PROFILE_LOADING_STOPPED });
};

export const getVenueUserProfileDetails =
  (eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.USER_PPROFILE_LOADING });
    const ask = async (): Promise<StoreAction> => {
      const data = await getVenueUserProfile(eventId);
      return { type: types.USER_VENUE_PROFILE_ONLINE, payload: { data } };
    };
    // The name is the one that updateVenueProfileDetails gives to outdate after a save, so the two
    // have to stay alike.
    await dispatch(forOpenEvent({ name: 'venueProfile', eventId, ask }));
    dispatch({ type: types.USER_PROFILE_LOADING_STOPPED });
  };

export const getUserNetworkingProfileAction =
  (eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.USER_NETWORKING_PROFILE_LOADING, payload: true });
    const ask = async (): Promise<StoreAction> => {
      // Both parts go into the store with one action. If either request fails, neither is stored,
      // so a profile never arrives here without its attributes.
      const [profile, attributes] = await Promise.all([
        getUserNetworkingProfile(eventId),
        getUserNetworkingAttributes(eventId),
      ]);
      return { type: types.GET_USER_NETWORKING_PROFILE, payload: { profile, attributes } };
    };
    await dispatch(forOpenEvent({ name: 'networkingProfile', eventId, ask }));
    dispatch({ type: types.USER_NETWORKING_PROFILE_LOADING, payload: false });
  };
