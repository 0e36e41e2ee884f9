import { PROFILE_PIC_UPLOADED } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

/** What the profile editor holds until it is saved. */
type EditProfileState = { values?: { profileImage?: string } };

const initialState: EditProfileState = {};

export function editProfileReducer(
  state = initialState,
  { type, payload }: StoreAction,
): EditProfileState {
  if (type !== PROFILE_PIC_UPLOADED) return state;
  return { ...state, values: { ...state.values, profileImage: payload.profileImage ?? '' } };
}
