import type { IconBadgeProps } from '@/components/avatars/IconBadge';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { BADGE_SIZE } from '@/foundation/theme/sizes';
import type { ScheduleItemKind } from '@/meetings/types';

export const CONFLICT_BADGE: IconBadgeProps = {
  type: 'error',
  icon: 'exclamation-point-line',
  iconSize: BADGE_SIZE / 2,
};

/** How things stand with a meeting. */
export function badgeOf(type: ScheduleItemKind, isConflicting = false): IconBadgeProps {
  if (isConflicting) return CONFLICT_BADGE;
  if (type === SCHEDULE_ITEM_PROPERTIES.PENDING_GUEST) {
    return { type: 'warning', icon: 'arrow-left-down-line' };
  }
  if (type === SCHEDULE_ITEM_PROPERTIES.PENDING_HOST) {
    return { type: 'warning', icon: 'arrow-right-up-line' };
  }
  return { type: 'success' };
}
