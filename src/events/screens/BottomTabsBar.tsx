/*
 * Turns the tabs of an event into the routes of one tab navigator. `shareOut` parts them into
 * those in the bar and those listed under More. Both kinds become routes, but the bar is given
 * only the first, so a listed tab is reached through the rows of `EventMoreTabsView`.
 */
import { type ComponentType, useCallback, useMemo } from 'react';
import { ThemeStatusBar } from '@/components/screen/ThemeStatusBar';
import { EventMoreTabsView } from '@/events/screens/EventMoreTabsView';
import { CustomTabBar } from '@/events/tabs/CustomTabBar';
import { MORE, routeOf, shareOut, tabTitle } from '@/events/tabs/shareOut';
import { TabHeader } from '@/events/tabs/TabHeader';
import { TabScreen } from '@/events/tabs/TabScreen';
import type { OfTab } from '@/events/types';
import type { NamedTab } from '@/foundation/event/types';
import { useTheme } from '@/foundation/theme/useTheme';
import { TabNavigator, TabRoute } from '@/platform/tabs';
import type { TabBarInputs } from '@/platform/tabs/types';

/** The screens of the tabs, by type. A type that is missing is a web page of the organiser's. */
export type TabScreens = Record<string, ComponentType<OfTab>> & { custom: ComponentType<OfTab> };

type Props = { tabs: NamedTab[]; screens: TabScreens };

/** The tabs of an open event. */
export function BottomTabsBar({ tabs, screens }: Props) {
  const { colors, colorMode } = useTheme();
  // Five tabs all get a place. Of six, the first four and `MORE` are in the bar and the last two
  // are listed.
  const { inBar, listed } = useMemo(() => shareOut(tabs), [tabs]);

  // Kept by the identity of `screens` too, so a caller that builds that object at each drawing
  // gets new routes each time.
  const routes = useMemo(
    () =>
      [...inBar, ...listed].map((tab) => {
        // `MORE` gets a page here as well, but it goes unused: the check below compares by
        // identity and draws the list instead.
        const Page = screens[tab.type] ?? screens.custom;
        const isListed = listed.includes(tab);
        return (
          <TabRoute
            key={tab.uniqueName}
            name={routeOf(tab)}
            options={{
              title: tabTitle(tab),
              header: () => <TabHeader tab={tab} isListed={isListed} />,
            }}
          >
            {() => (
              <TabScreen tab={tab} isListed={isListed}>
                {tab === MORE ? <EventMoreTabsView tabs={listed} /> : <Page tab={tab} />}
              </TabScreen>
            )}
          </TabRoute>
        );
      }),
    [inBar, listed, screens],
  );
  // Keeps the same function until the tabs in the bar change.
  const renderBar = useCallback(
    (inputs: TabBarInputs) => <CustomTabBar {...inputs} tabs={inBar} />,
    [inBar],
  );

  return (
    <>
      <ThemeStatusBar />
      <TabNavigator
        fades={colorMode !== 'dark'}
        backgroundColor={colors.backgroundSkinColor}
        renderBar={renderBar}
      >
        {routes}
      </TabNavigator>
    </>
  );
}
