import { usePopupInFront } from '@/community/components/matchmaking/usePopupInFront';
import { PromoteUploadImage } from '@/community/components/PromoteUploadImage';
import type { PopupDescription } from '@/foundation/popup/types';
import { community } from '@/foundation/texts';

const promotion: PopupDescription = {
  title: community.oneMore,
  component: <PromoteUploadImage />,
  useDefaultColors: false,
  onAccept: null,
  onDecline: null,
};

/** Draws nothing itself. Its popup is there as long as the list shows this. */
export function PromoteUploadImageModal() {
  usePopupInFront(promotion);
  return null;
}
