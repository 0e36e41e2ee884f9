import type { SliceName } from '@/app/store/keptSlices';
import type { RootState } from '@/app/store/types';
import type { ConversationMessage } from '@/messaging/types';

/** Slices by name, each with a part of its fields. */
type Parts = Record<string, object>;

/** Whose texts the slices hold, and those of others who used this device, by e-mail address. */
export type TypedState = { author: string; ofOthers: Record<string, Parts> };

const initialState: TypedState = { author: '', ofOthers: {} };

/** `RootReducer` changes this slice, which spans the others. */
export const typedReducer = (state: TypedState = initialState) => state;

const isUnsent = (one: ConversationMessage) => one.id === undefined && one.state !== 'sent';

function unsentOf(messages: RootState['chat']['messages']) {
  const unsent = Object.entries(messages).map(([partner, all]) => [partner, all.filter(isUnsent)]);
  return Object.fromEntries(unsent.filter(([, all]) => all.length > 0));
}

/** What somebody has typed, and the server doesn't have yet. */
const parts: { [Name in SliceName]?: (slice: RootState[Name]) => Partial<RootState[Name]> } = {
  agenda: ({ ratingDrafts }) => ({ ratingDrafts }),
  chat: ({ messagesToSend, messages }) => ({ messagesToSend, messages: unsentOf(messages) }),
  chatDrafts: (slice) => slice,
  editProfile: ({ drafts }) => ({ drafts }),
  meetingDrafts: (slice) => slice,
  polls: ({ pollsVotes }) => ({ pollsVotes }),
  questionDrafts: ({ drafts, waiting }) => ({ drafts, waiting }),
};

const typedIn = (state: RootState): Parts =>
  Object.fromEntries(
    Object.entries(parts).map(([name, part]) => [name, part(state[name as SliceName] as never)]),
  );

function withTyped(state: RootState, typed: Parts): RootState {
  const slices: Parts = state;
  const changed = Object.entries(typed).map(([name, part]) => [name, { ...slices[name], ...part }]);
  return { ...state, ...Object.fromEntries(changed) };
}

/** Puts back what a reset has taken. */
export const keepTyped = (before: RootState, after: RootState) => withTyped(after, typedIn(before));

/** Whoever signs in finds their own texts in an app that is `emptied` of the last person. */
export function changeAuthor(
  state: RootState,
  author: string,
  emptied: () => RootState,
): RootState {
  const { author: last, ofOthers } = state.typed;
  if (author === last) return state;
  const { [author]: own = {}, ...others } = ofOthers;
  if (last) others[last] = typedIn(state);
  return { ...withTyped(last ? emptied() : state, own), typed: { author, ofOthers: others } };
}
