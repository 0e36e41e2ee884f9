import type { AccountProfile, ProfileAttribute, VenueProfile } from '@/community/types';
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
  userNetworkingProfileAttributes: unknown[];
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

export function userProfileReducer(
  state = initialState,
  { type, payload }: StoreAction,
): UserProfileState {
  switch (type) {
    case types.USER_PROFILE_ONLINE: {
      const person: AccountProfile = payload.data;
      const { photoUrl, ...fields } = person;
      return {
        ...state,
        person,
        userProfileData: { ...fields, profileImage: photoUrl },
        firstName: person.firstName ?? '',
        lastName: person.lastName ?? '',
        isLoading: false,
        isSavingImage: false,
      };
    }
    case types.PROFILE_PIC_UPLOAD_START:
      return { ...state, isSavingImage: true };
    case types.PROFILE_PIC_UPLOADED:
    case types.PROFILE_PIC_UPLOAD_FAILED:
      return { ...state, isSavingImage: false };
    case types.CLEAR_EVENT_DATA_ON_CHANGE:
      return { ...state, userNetworkingProfile: [], userNetworkingProfileAttributes: [] };
    default:
      return state;
  }
}
