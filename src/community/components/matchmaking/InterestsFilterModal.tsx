import { InterestsFilter } from '@/community/components/matchmaking/InterestsFilter';
import { usePopupInFront } from '@/community/components/matchmaking/usePopupInFront';
import type { PopupDescription } from '@/foundation/popup/types';

const onboarding: PopupDescription = { type: 'fullscreen', component: <InterestsFilter /> };

/** Draws nothing itself. Its popup is there as long as the list shows this. */
export function InterestsFilterModal() {
  usePopupInFront(onboarding);
  return null;
}
