import { hasMatchmaking } from '@/community/matchmakingSelectors';
import { isJoinedAnyCommunitySelector } from '@/community/memberSelectors';
import type { RootState } from '@/foundation/store/types';

/** Of joining the directory: the invitation to. */
const NOT_JOINED = 1;

/** Whether the person can be met. Who isn't known to have left the community counts as in it. */
export const isMemberSelector = (state: RootState) =>
  hasMatchmaking(state) ? isJoinedAnyCommunitySelector(state) : state.people.step !== NOT_JOINED;
