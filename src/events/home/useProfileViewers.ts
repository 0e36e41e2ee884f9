import type { ClassicPerson } from '@/api/records/community';
import { isJoinedAnyCommunitySelector } from '@/community/memberSelectors';
import type { RootState } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

const NOBODY: ClassicPerson[] = [];

/** Only members learn who looked at them, and only those who let others learn the same. */
export const canSeeViewers = (state: RootState) =>
  state.eventData.isCommunityEnabled &&
  isJoinedAnyCommunitySelector(state) &&
  state.settings.userProfileSettings.profileViewActivity;

export const useProfileViewers = () =>
  useStoreSelector((state) => (canSeeViewers(state) ? state.community.whoViewedList : NOBODY));
