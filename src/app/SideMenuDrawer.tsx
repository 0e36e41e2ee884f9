import { createDrawerNavigator, getDrawerStatusFromState } from '@react-navigation/drawer';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { SideMenu } from '@/app/SideMenu';
import { wayBack } from '@/app/wayBack';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { useEventId } from '@/foundation/event/selectors';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { StackRoutes } from '@/foundation/navigation/routes';
import { sideMenuWidthCurrent } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { DrawerPane } from '@/platform/drawerPane';
import { hardwareBack } from '@/platform/hardwareBack';

const Drawer = createDrawerNavigator<StackRoutes>();

/** The code of a stack is there from the start, but only runs when the stack first opens. */
const stacks = {
  login: () => require('@/login/LoginStack').LoginStack,
  events: () => require('@/app/MainStack').MainStack,
  selectedEvent: () => require('@/app/eventStack/EventMain').EventMain,
};

const MeetingsSettingsStack = lazyScreen(
  async () => (await import('@/meetings/MeetingsSettingsStack')).MeetingsSettingsStack,
);

/** Milliseconds in which a start has the device for its first screen. */
const FIRST_SCREEN = 1000;

type PaneProps = PropsWithChildren<{ isOpen: boolean; close: () => void }>;

/** Nobody sees the menu while it is closed: it is drawn when it opens, or after the first screen. */
function MenuPane({ isOpen, close, children }: PaneProps) {
  const [isDrawn, setIsDrawn] = useState(false);
  if (isOpen && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawn(true), FIRST_SCREEN);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => (isOpen ? hardwareBack.listen(close) : undefined), [isOpen, close]);
  return <DrawerPane isOpen={isOpen}>{isDrawn ? children : null}</DrawerPane>;
}

/** The app's four top-level stacks, with the side menu over them. */
export function SideMenuDrawer() {
  const { colors } = useTheme();
  const { SCREEN_WIDTH } = useOrientationChange();
  const eventId = useEventId();

  return (
    <Drawer.Navigator
      drawerContent={({ navigation, state }) => (
        <MenuPane
          isOpen={getDrawerStatusFromState(state) === 'open'}
          close={navigation.closeDrawer}
        >
          <SideMenu navigation={navigation} />
        </MenuPane>
      )}
      backBehavior="history"
      UNSTABLE_router={wayBack}
      screenOptions={{
        headerShown: false,
        swipeEnabled: true,
        drawerPosition: 'left',
        drawerStyle: { width: sideMenuWidthCurrent(SCREEN_WIDTH) },
        overlayColor: 'rgba(0,0,0,0.6)',
        sceneStyle: { backgroundColor: colors.backgroundSkinColor },
      }}
    >
      <Drawer.Screen name={STACKS_NAMES.login} getComponent={stacks.login} />
      <Drawer.Screen name={STACKS_NAMES.events} getComponent={stacks.events} />
      {eventId ? (
        <Drawer.Screen name={STACKS_NAMES.meetingsSettings} component={MeetingsSettingsStack} />
      ) : null}
      <Drawer.Screen name={STACKS_NAMES.selectedEvent} getComponent={stacks.selectedEvent} />
    </Drawer.Navigator>
  );
}
