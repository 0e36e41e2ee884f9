/*
 * Holds what the profile editors haven't saved yet: the picture uploaded last, and a draft for
 * each event. An empty draft removes the entry of its event, so a key in drafts means that there
 * are changes.
 */
import type { ProfileFormValues } from '@/community/profileFields';
import { KEEP_PROFILE_DRAFT, PROFILE_PIC_UPLOADED } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

/** What the profile editors hold until it is saved. */
type EditProfileState = {
  values?: { profileImage?: string };
  /** By event: the fields that the person has changed. */
  drafts: Record<string, ProfileFormValues>;
};

const initialState: EditProfileState = { drafts: {} };

export function editProfileReducer(
  state = initialState,
  { type, payload }: StoreAction,
): EditProfileState {
  switch (type) {
    case PROFILE_PIC_UPLOADED:
      return { ...state, values: { ...state.values, profileImage: payload.profileImage ?? '' } };
    case KEEP_PROFILE_DRAFT: {
      const { eventId, draft } = payload;
      const isEmpty = Object.keys(draft).length === 0;
      // With nothing to remove, the same state object is returned, so nothing that compares
      // references sees a change.
      if (isEmpty && !(eventId in state.drafts)) return state;
      const { [eventId]: _, ...others } = state.drafts;
      return { ...state, drafts: isEmpty ? others : { ...others, [eventId]: draft } };
    }
    default:
      return state;
  }
}
