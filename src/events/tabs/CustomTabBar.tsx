/*
 * Draws the row of places at the bottom of an event and a thin line that slides to the chosen one.
 * The navigator's index picks the highlighted button, so tabs must stand in the order of its
 * routes. A press goes from a button through open to the navigator, whose new state then moves the
 * line.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { routeOf } from '@/events/tabs/shareOut';
import { TabBarButton } from '@/events/tabs/TabBarButton';
import { useTabWidth } from '@/events/tabs/useTabWidth';
import type { NamedTab } from '@/foundation/event/types';
import { useBottomTabBarHeight } from '@/foundation/hooks/useBottomTabBarHeight';
import {
  LAST_VISIBLE_TAB_INDEX,
  TRANSITION_BETWEEN_TABS_DURATION,
} from '@/foundation/navigation/routeNames';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { TAB_BAR_HEIGHT_CURRENT } from '@/foundation/theme/sizes';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { SlidingView } from '@/platform/tabs';
import type { TabBarInputs } from '@/platform/tabs/types';

/** The bar at the bottom of an event, for those of its tabs that have a place there. */
export function CustomTabBar({ state, navigation, tabs }: TabBarInputs & { tabs: NamedTab[] }) {
  const { colors } = useTheme();
  const chosenColor = useMainColorOn('backgroundCardsColor');
  const height = useBottomTabBarHeight();
  const width = useTabWidth(tabs.length);
  const isCovered = useStoreSelector(({ popup }) => popup.showPopup && popup.type === 'fullscreen');
  // What the More list leads to belongs to its place.
  const chosen = Math.min(state.index, LAST_VISIBLE_TAB_INDEX);

  const open = useCallback(
    (tab: NamedTab) => {
      // Read at the moment of the press, so open depends on navigation alone and the memoised
      // buttons keep the same function.
      const { routes, index } = navigation.getState();
      const target = routes.find(({ name }) => name === routeOf(tab))?.key;
      const type = 'tabPress';
      // Sent for the tab that is already open too, so its screen can react to a second press. A
      // listener that prevents the default stops the navigation below.
      const { defaultPrevented } = navigation.emit({ type, target, canPreventDefault: true });
      if (routes[index].key !== target && !defaultPrevented) navigation.navigate(routeOf(tab));
    },
    [navigation],
  );

  // Has to come after the hooks, which React needs in the same order on every render.
  if (tabs.length < 2 || isCovered) return null;
  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        {
          height,
          paddingBottom: height - TAB_BAR_HEIGHT_CURRENT,
          backgroundColor: colors.backgroundCardsColor,
          borderTopColor: colors.backgroundSkinColor,
        },
      ]}
    >
      {tabs.map((tab, index) => (
        <TabBarButton key={tab.uniqueName} tab={tab} isChosen={index === chosen} open={open} />
      ))}
      <SlidingView
        x={chosen * width}
        duration={TRANSITION_BETWEEN_TABS_DURATION}
        style={[styles.indicator, { width, backgroundColor: chosenColor }]}
      />
    </View>
  );
}

/**
 * Being absolute, the line takes no width from the buttons; top -1 lays it over the border.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1 },
  indicator: { position: 'absolute', top: -1, left: 0, height: 1 },
});
