import type { InitialState } from '@react-navigation/native';
import { tabScreens } from '@/app/eventStack/tabScreens';
import { routeOf } from '@/events/tabs/shareOut';
import { tabsSelector } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { within } from '@/foundation/utilities/within';

/** Milliseconds. After that the app opens, and the tab shows a loader. */
const PATIENCE = 1000;

/** From the outermost stack to the page that was open. */
function openRoutes(navigation?: InitialState): string[] {
  if (!navigation) return [];
  const { routes, index = routes.length - 1 } = navigation;
  const route = routes[index];
  return route ? [route.name, ...openRoutes(route.state)] : [];
}

/** Fetches the code of the tab on which the app opens, so that its first screen is that tab. */
export async function loadSavedTab(state: RootState, navigation?: InitialState) {
  const open = openRoutes(navigation);
  const tab = tabsSelector(state).find((one) => open.includes(routeOf(one)));
  const screen = tab && (tabScreens as Record<string, object | undefined>)[tab.type];
  if (!screen || !('loadAhead' in screen)) return;
  const { loadAhead } = screen as { loadAhead: () => Promise<unknown> };
  await within(PATIENCE, loadAhead()).catch(() => {}); // the tab asks for it again
}
