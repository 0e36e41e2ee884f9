/*
 * Reads drafts and unsent messages from the store, the drafts by owner and place.
 */
import { keyOf, type Place } from '@/chatModule/records';
import type { RootState } from '@/foundation/store/types';

export const draftKey = (owner: string, place: Place) => `${owner}/${keyOf(place)}`;

/**
 * A place without a draft gives an empty text.
 */
export const getChatDraft = (state: RootState, owner: string, place: Place) =>
  state.chatDrafts.drafts[draftKey(owner, place)] ?? '';

export const getUnsentMessages = (state: RootState) => state.chatDrafts.unsent;
