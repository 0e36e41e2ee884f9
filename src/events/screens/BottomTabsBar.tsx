import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { useDispatch } from 'react-redux';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { ErrorBoundaryWithNavigation } from '@/components/ErrorBoundaryWithNavigation';
import { setSelectedTabIndexInMoreTabs } from '@/events/actions';
import { HeaderLeft } from '@/events/components/HeaderLeft';
import { barTabOptions, listedTabOptions } from '@/events/components/tabOptions';
import { EventMoreTabsView } from '@/events/screens/EventMoreTabsView';
import type { NamedTab, OfTab } from '@/events/types';
import { IS_IOS } from '@/foundation/constants';
import { useBottomTabBarHeight } from '@/foundation/hooks/useBottomTabBarHeight';
import {
  LAST_VISIBLE_TAB_INDEX,
  MAX_NUMBER_OF_TABS_IN_BAR,
  TAB_TYPES,
} from '@/foundation/navigation/routeNames';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, eventStrings } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT, IS_API_35 } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

const Tab = createBottomTabNavigator();

const MORE = eventStrings.more;

/** The screens of the tabs, by type. A type that is missing is a web page of the organiser's. */
export type TabScreens = Record<string, ComponentType<OfTab>> & { custom: ComponentType<OfTab> };

type Props = { tabs: NamedTab[]; screens: TabScreens };

const slide: BottomTabNavigationOptions['sceneStyleInterpolator'] = ({ current }) => {
  const translateX = current.progress.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: [-50, 0, 50],
  });
  return { sceneStyle: { transform: [{ translateX }] } };
};

/** With more tabs than the bar has places, the last place leads to a list of the others. */
const shareOut = (tabs: NamedTab[]) =>
  tabs.length > MAX_NUMBER_OF_TABS_IN_BAR
    ? { inBar: tabs.slice(0, LAST_VISIBLE_TAB_INDEX), listed: tabs.slice(LAST_VISIBLE_TAB_INDEX) }
    : { inBar: tabs, listed: [] };

function TabScreen({ tab, screens }: { tab: NamedTab; screens: TabScreens }) {
  const Screen = screens[tab.type] ?? screens.custom;
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <Screen tab={tab} />
    </ErrorBoundaryWithNavigation>
  );
}

export function BottomTabsBar({ tabs, screens }: Props) {
  const dispatch = useDispatch();
  const { colors, colorMode } = useTheme();
  const height = useBottomTabBarHeight();
  const hasFullscreenPopup = useStoreSelector(
    ({ popup }) => popup.showPopup && popup.type === 'fullscreen',
  );
  const { inBar, listed } = shareOut(tabs);
  const leaveMore = () => dispatch(setSelectedTabIndexInMoreTabs(null));

  return (
    <Tab.Navigator
      screenListeners={{
        state: ({ data }) => {
          if (data.state.index < LAST_VISIBLE_TAB_INDEX) leaveMore();
        },
      }}
      screenOptions={({ navigation }) => ({
        animation: 'shift',
        // Fading would let the white behind the page shine through.
        ...(colorMode === 'dark' && { sceneStyleInterpolator: slide }),
        sceneStyle: { backgroundColor: colors.backgroundSkinColor },
        headerStyle: { backgroundColor: colors.backgroundSkinColor },
        headerShadowVisible: false,
        headerTitleAlign: 'center',
        headerLeft: () => <HeaderLeft navigation={navigation} />,
        tabBarHideOnKeyboard: !IS_IOS && !IS_API_35,
        tabBarActiveTintColor: colors.mainColor,
        tabBarInactiveTintColor: colors.mainTextColor,
        tabBarLabelPosition: 'below-icon',
        tabBarStyle: {
          height,
          backgroundColor: colors.backgroundCardsColor,
          borderTopColor: colors.backgroundSkinColor,
          ...((tabs.length === 1 || hasFullscreenPopup) && { display: 'none' }),
        },
      })}
    >
      {inBar.map((tab) => (
        <Tab.Screen key={tab.uniqueName} name={`${tab.uniqueName}Tab`} options={barTabOptions(tab)}>
          {() => <TabScreen tab={tab} screens={screens} />}
        </Tab.Screen>
      ))}
      {listed.length > 0 ? (
        <Tab.Screen name={MORE} options={barTabOptions({ type: TAB_TYPES.MORE, name: MORE })}>
          {({ navigation }) => <EventMoreTabsView navigation={navigation} tabs={listed} />}
        </Tab.Screen>
      ) : null}
      {listed.map((tab) => (
        <Tab.Screen
          key={tab.uniqueName}
          name={`${tab.uniqueName}Tab`}
          options={({ navigation }) => ({
            ...listedTabOptions(tab),
            headerLeft: () => (
              <TertiaryButtonVesk
                name="arrow-left-line-vesk"
                marginLeft={HORIZONTAL_SCREEN_MARGIN_CURRENT}
                onPress={() => {
                  leaveMore();
                  navigation.navigate(MORE);
                }}
              />
            ),
          })}
        >
          {() => <TabScreen tab={tab} screens={screens} />}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}
