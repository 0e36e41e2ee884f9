/*
 * Turns a tab's type into an icon name by putting a stem between the style and suffix that the
 * icons share.
 */
import { TAB_TYPES } from '@/foundation/navigation/routeNames';

const STEMS: Record<string, string | undefined> = {
  [TAB_TYPES.HOME]: 'home-2',
  [TAB_TYPES.TWEETS]: 'x-circle',
  [TAB_TYPES.POLLS]: 'chat-poll',
  [TAB_TYPES.COMMUNITY]: 'team',
  [TAB_TYPES.SPEAKERS]: 'speaker',
  [TAB_TYPES.SPONSORS]: 'service',
  [TAB_TYPES.EXHIBITORS]: 'store',
  [TAB_TYPES.SOCIAL]: 'layout-masonry',
  [TAB_TYPES.ONSITE_ENGAGE]: 'history',
  [TAB_TYPES.MORE]: 'more',
};

/** The glyph of a tab, filled while the tab is open. */
export function getTabIconName(tabType: string, isFilled = false) {
  // Has one glyph for both states, without style or suffix, so it must return before the pattern
  // below.
  if (tabType === TAB_TYPES.AGENDA) return 'agenda';
  return `${STEMS[tabType] ?? 'global'}-${isFilled ? 'fill' : 'line'}-vesk`;
}
