import { LAST_VISIBLE_TAB_INDEX, routeOfTab } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';

/** Opens a tab of the open event, where it has one of that kind, also from a page above the tabs. */
export function openTab(
  navigation: Pick<RootNavigation, 'navigate'>,
  { name, index }: { name?: string; index?: number | null },
  currentMoreTabRoute: string,
) {
  if (!index || name === undefined) return;
  const isOpenInMore = index >= LAST_VISIBLE_TAB_INDEX && currentMoreTabRoute === name;
  const screen = isOpenInMore ? 'More' : routeOfTab(name);
  navigation.navigate('BottomTabs', { screen }, { pop: true });
}
