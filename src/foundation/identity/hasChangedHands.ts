import type { RootState } from '@/foundation/store/types';

/** Somebody else has signed in since `before`, or nobody is in: what comes now was not for them. */
export const hasChangedHands = (before: RootState, { typed }: RootState) =>
  before.typed.author !== '' && before.typed.author !== typed.author;
