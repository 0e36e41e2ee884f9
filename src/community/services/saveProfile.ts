import {
  getUserProfile,
  getVenueUserProfile,
  updateUserNetworkingProfile,
  updateUserProfile,
  updateVenueUserProfile,
} from '@/api/endpoints/profiles';
import type { AccountProfile, ProfileAttribute, VenueProfile } from '@/api/records/profiles';
import { getVenueUserProfileDetails } from '@/community/services/readProfile';
import type { EditProfileValues } from '@/community/types';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector, getIsVenueEnabled } from '@/foundation/event/selectors';
import { followRedirect } from '@/foundation/navigation/followRedirect';
import type { RootNavigation, Route } from '@/foundation/navigation/types';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

// Profiles are saved whole. What the device holds may be that of the last event or group, so each
// save begins with what the server has.

/** Changes the person's entry in the people directory of an event. */
export const changeVenueProfile =
  (eventId: number, change: Partial<VenueProfile>): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const data = { ...(await getVenueUserProfile(eventId)), ...change };
    await updateVenueUserProfile(eventId, data);
    if (eventIdSelector(getState()) !== eventId) return;
    dispatch({ type: types.USER_VENUE_PROFILE_ONLINE, payload: { data } });
  };

/** Changes the person's account. */
export const changeAccount =
  (change: Partial<AccountProfile>): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const data = await updateUserProfile({ ...(await getUserProfile()), ...change });
    dispatch({ type: types.USER_PROFILE_ONLINE, payload: { data } });
  };

type Editor = { navigation: RootNavigation; route: Pick<Route<'EditProfile'>, 'params'> };

function leaveEditor({ navigation, route: { params } }: Editor) {
  followRedirect(navigation, params?.redirectTo);
  params?.submitCallback?.();
}

/** What the classic editor saves. A field that was emptied says so, or the former text would stay. */
const toChange = ({ profileImage = '', ...typed }: EditProfileValues) => ({
  title: '',
  company: '',
  country: '',
  summary: '',
  web: '',
  ...typed,
  photoUrl: profileImage,
});

/** The account takes a text as emptied when it is left out. */
const withoutEmptied = <Change extends object>(change: Change): Change =>
  Object.fromEntries(
    Object.entries(change).map(([key, value]) => [key, value || undefined]),
  ) as Change;

/** Saves what the classic editor holds, and leaves it. After a failure it stays open. */
export const submitEditProfile =
  ({ values, ...editor }: Editor & { values: EditProfileValues }): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { linkedinId = '', twitterHandle = '', ...inAllEvents } = values;
    dispatch({ type: types.SAVE_USER_PROFILE_START });
    try {
      if (getIsVenueEnabled(getState())) {
        const change = { ...toChange(inAllEvents), linkedinId, twitterHandle };
        await dispatch(changeVenueProfile(eventIdSelector(getState()), change));
      } else {
        await dispatch(changeAccount(withoutEmptied(toChange(inAllEvents))));
      }
      leaveEditor(editor);
    } catch (error) {
      onError({ error, errorType: ERROR_TYPES.saveProfileFailed, isAwaited: true });
    }
    dispatch({ type: types.USER_PROFILE_LOADING_STOPPED });
  };

/** The same for the networking editor, which holds the fields that the organiser defined. */
export const updateUserNetworkingProfileAction =
  ({
    attributes,
    ...editor
  }: Editor & { attributes: ProfileAttribute[] }): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    dispatch({ type: types.USER_NETWORKING_PROFILE_LOADING, payload: true });
    try {
      const profile = await updateUserNetworkingProfile(eventId, attributes);
      if (eventIdSelector(getState()) === eventId) {
        const { userNetworkingProfileAttributes } = getState().userProfile;
        const payload = { profile, attributes: userNetworkingProfileAttributes };
        dispatch({ type: types.GET_USER_NETWORKING_PROFILE, payload });
        dispatch(getVenueUserProfileDetails(eventId));
      }
      leaveEditor(editor);
    } catch (error) {
      onError({ error, errorType: ERROR_TYPES.saveProfileFailed, isAwaited: true });
    }
    dispatch({ type: types.USER_NETWORKING_PROFILE_LOADING, payload: false });
  };
