/*
 * Reduces what is known of the user's own profile: the account, its counterpart for the open event
 * and the networking fields. A loaded account is kept twice, whole in person and reshaped in
 * userProfileData. The form actions change only the reshaped copy and the two names, while an
 * uploaded picture goes into both copies. Several flows share isLoading and isSavingImage, and the
 * arrival of either profile clears both.
 */
import type {
  AccountProfile,
  AttributeDefinition,
  ProfileAttribute,
  VenueProfile,
} from '@/api/records/profiles';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type UserProfileState = {
  firstName: string;
  lastName: string;
  /** What screens read of the account. */
  userProfileData: Partial<AccountProfile> & { profileImage?: string };
  /** The account as it came. */
  person: Partial<AccountProfile>;
  /** For the open event. */
  userVenueProfile: Partial<VenueProfile>;
  userNetworkingProfile: ProfileAttribute[];
  userNetworkingProfileAttributes: AttributeDefinition[];
  isLoading: boolean;
  isSavingImage: boolean;
  networkingProfileLoading: boolean;
  emailMagicLinkToken: string;
};

const initialState: UserProfileState = {
  firstName: '',
  lastName: '',
  userProfileData: {},
  person: {},
  userVenueProfile: {},
  userNetworkingProfile: [],
  userNetworkingProfileAttributes: [],
  isLoading: false,
  isSavingImage: false,
  networkingProfileLoading: false,
  emailMagicLinkToken: '',
};

const EMPTY_FORM = {
  profileImage: '',
  oneLiner: '',
  company: '',
  title: '',
  country: '',
  web: '',
  industry: '',
  blog: '',
  summary: '',
};

export function userProfileReducer(
  state = initialState,
  { type, payload }: StoreAction,
): UserProfileState {
  switch (type) {
    case types.USER_PPROFILE_LOADING:
      return { ...state, isLoading: true };
    case types.USER_PROFILE_LOADING_STOPPED:
      return { ...state, isLoading: false, isSavingImage: false };
    // A save that succeeds has no case of its own: isLoading falls again when a profile arrives,
    // the save fails or loading is stopped.
    case types.SAVE_USER_PROFILE_START:
      return { ...state, isLoading: true };
    case types.SAVE_USER_PROFILE_FAILED:
      return { ...state, isLoading: false };
    case types.USER_PROFILE_ONLINE: {
      const person = payload.data;
      // photoUrl is taken out because the reshaped copy carries the picture as profileImage;
      // person still holds the record with both fields.
      const { photoUrl, status: _, ...fields } = person; // whoever has loaded it is no longer new
      return {
        ...state,
        person,
        userProfileData: { ...fields, profileImage: photoUrl },
        firstName: person.firstName,
        lastName: person.lastName,
        isLoading: false,
        isSavingImage: false,
      };
    }
    case types.USER_VENUE_PROFILE_ONLINE:
      return { ...state, userVenueProfile: payload.data, isLoading: false, isSavingImage: false };
    case types.USER_NETWORKING_PROFILE_LOADING:
      return { ...state, networkingProfileLoading: payload };
    case types.GET_USER_NETWORKING_PROFILE:
      return {
        ...state,
        userNetworkingProfile: payload.profile,
        userNetworkingProfileAttributes: payload.attributes,
      };
    case types.SET_EMAIL_MAGIC_LINK_TOKEN:
      return { ...state, emailMagicLinkToken: payload.emailMagicLinkToken };
    // Empties the listed fields and the names only. Other keys of userProfileData stay, and so
    // does person, which still has the account as it was loaded.
    case types.RESET_FORM:
      return {
        ...state,
        userProfileData: { ...state.userProfileData, ...EMPTY_FORM },
        firstName: '',
        lastName: '',
      };
    // The payload is merged over the form data, but the names are read from it directly: without a
    // firstName in it, the stored one becomes undefined.
    case types.AUTO_FILL_FORM:
      return {
        ...state,
        userProfileData: { ...state.userProfileData, ...payload },
        firstName: payload.firstName,
        lastName: payload.lastName,
      };
    case types.UPDATE_EMAILS:
      return { ...state, userProfileData: { ...state.userProfileData, ...payload } };
    case types.PROFILE_PIC_UPLOAD_START:
      return { ...state, isSavingImage: true };
    case types.PROFILE_PIC_UPLOADED: {
      // A payload without a picture stores an empty string in both copies, which overwrites the
      // former address.
      const profileImage = payload.profileImage ?? '';
      return {
        ...state,
        isSavingImage: false,
        userProfileData: { ...state.userProfileData, profileImage },
        person: { ...state.person, photoUrl: profileImage },
      };
    }
    case types.PROFILE_PIC_UPLOAD_FAILED:
      return { ...state, isSavingImage: false };
    case types.EVENT_JOIN_PEOPLE_COMMUNITY_ONLINE:
    case types.EVENT_LEAVE_PEOPLE_COMMUNITY_ONLINE: {
      // The payload isn't read; the action's type alone decides. Leaving sets isHidden to true and
      // joining to false, and the rest of the venue profile stays.
      const isHidden = type === types.EVENT_LEAVE_PEOPLE_COMMUNITY_ONLINE;
      return { ...state, userVenueProfile: { ...state.userVenueProfile, isHidden } };
    }
    // Drops only what belongs to one event. The account, the names and the loading flags outlive
    // the change.
    case types.CLEAR_EVENT_DATA_ON_CHANGE:
      return {
        ...state,
        userVenueProfile: {},
        userNetworkingProfile: [],
        userNetworkingProfileAttributes: [],
      };
    default:
      return state;
  }
}
