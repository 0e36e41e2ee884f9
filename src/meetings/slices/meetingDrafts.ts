/*
 * Keeps half-written invitations by key, with one action that either merges changes into a draft
 * or, when it brings none, drops the draft.
 */
import { KEEP_MEETING_DRAFT } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { EMPTY_VALUES, type NewMeetingValues } from '@/meetings/newMeetingRequest';

/** Invitations that are filled in and not sent yet, by event and guest. */
type MeetingDraftsState = { drafts: Record<string, NewMeetingValues> };

const initialState: MeetingDraftsState = { drafts: {} };

export function meetingDraftsReducer(
  state = initialState,
  { type, payload }: StoreAction,
): MeetingDraftsState {
  if (type !== KEEP_MEETING_DRAFT) return state;
  const { key, changes } = payload;
  // Taking the key out first serves both cases: `others` is already the state without this draft.
  // A key with no draft starts from `EMPTY_VALUES`, so fields that the changes leave out still
  // have a value.
  const { [key]: held = EMPTY_VALUES, ...others } = state.drafts;
  return { drafts: changes ? { ...others, [key]: { ...held, ...changes } } : others };
}
