import type { UnsentMessage } from '@/chatModule/records';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

/** What somebody wrote and nobody else has yet. Outlives a change of event. */
type ChatDraftsState = {
  /** By event, person and place. */
  drafts: Record<string, string>;
  /** In the order in which they were written. */
  unsent: UnsentMessage[];
};

const initialState: ChatDraftsState = { drafts: {}, unsent: [] };

export function chatDraftsReducer(state = initialState, { type, payload }: StoreAction) {
  switch (type) {
    case types.KEEP_CHAT_DRAFT: {
      const { [payload.key]: _, ...others } = state.drafts;
      const drafts = payload.text ? { ...others, [payload.key]: payload.text } : others;
      return { ...state, drafts };
    }
    case types.KEEP_UNSENT_MESSAGE:
      return { ...state, unsent: [...state.unsent, payload] };
    case types.FORGET_UNSENT_MESSAGE:
      return { ...state, unsent: state.unsent.filter(({ id }) => id !== payload) };
    default:
      return state;
  }
}
