import { createDrawerNavigator, getDrawerStatusFromState } from '@react-navigation/drawer';
import { EventMain } from '@/app/eventStack/EventMain';
import { MainStack } from '@/app/MainStack';
import { SideMenu } from '@/app/SideMenu';
import { useEventId } from '@/foundation/event/selectors';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import { sideMenuWidthCurrent } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { LoginStack } from '@/login/LoginStack';
import { MeetingsSettingsStack } from '@/meetings/MeetingsSettingsStack';
import { DrawerPane } from '@/platform/drawerPane';

const Drawer = createDrawerNavigator();

/** The app's four top-level stacks, with the side menu over them. */
export function SideMenuDrawer() {
  const { colors } = useTheme();
  const { SCREEN_WIDTH } = useOrientationChange();
  const eventId = useEventId();

  return (
    <Drawer.Navigator
      drawerContent={({ navigation, state }) => (
        <DrawerPane isOpen={getDrawerStatusFromState(state) === 'open'}>
          <SideMenu navigation={navigation} />
        </DrawerPane>
      )}
      backBehavior="history"
      screenOptions={{
        headerShown: false,
        swipeEnabled: true,
        drawerPosition: 'left',
        drawerStyle: { width: sideMenuWidthCurrent(SCREEN_WIDTH) },
        overlayColor: 'rgba(0,0,0,0.6)',
        sceneStyle: { backgroundColor: colors.backgroundSkinColor },
      }}
    >
      <Drawer.Screen name={STACKS_NAMES.login} component={LoginStack} />
      <Drawer.Screen name={STACKS_NAMES.events} component={MainStack} />
      {eventId ? (
        <Drawer.Screen name={STACKS_NAMES.meetingsSettings} component={MeetingsSettingsStack} />
      ) : null}
      <Drawer.Screen name={STACKS_NAMES.selectedEvent} component={EventMain} />
    </Drawer.Navigator>
  );
}
