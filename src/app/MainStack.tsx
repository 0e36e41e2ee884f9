import { SearchEventsButton } from '@/app/SearchEventsButton';
import { BackButton } from '@/components/headers/BackButton';
import { CustomHeader, withCustomHeader } from '@/components/headers/CustomHeader';
import { HeaderLeft as LeaveProfileEditor } from '@/components/headers/EditProfileHeader';
import { lazyPiece, lazyScreen } from '@/components/screen/lazyScreen';
import { ThemeStatusBar } from '@/components/screen/ThemeStatusBar';
import { HeaderLeft } from '@/events/embeds/HeaderLeft';
import { MyEvents } from '@/events/screens/MyEvents';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { useHasCachedEvent } from '@/foundation/event/selectors';
import { createStack } from '@/foundation/navigation/createStack';
import { isDeadEnd, returnToStack } from '@/foundation/navigation/goBack';
import { goBackToPreviousStack } from '@/foundation/navigation/previousStack';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { MainRoutes } from '@/foundation/navigation/routes';
import type { OfScreen, RootNavigation } from '@/foundation/navigation/types';
import { editProfile, eventGroupStrings, settings } from '@/foundation/texts';
import { AppLevelTheme } from '@/foundation/theme/AppLevelTheme';
import { BACKGROUND_COLOR_CURRENT, TARVOMAIN_TITLE_COLOR_CURRENT } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';

const OrganizerEvents = lazyScreen(
  async () => (await import('@/events/screens/OrganizerEvents')).OrganizerEvents,
);
const UserProfileVesk = lazyScreen(
  async () => (await import('@/community/screens/UserProfileVesk')).UserProfileVesk,
);
const EditProfileManager = lazyScreen(
  async () => (await import('@/community/screens/EditProfileManager')).EditProfileManager,
);
const Settings = lazyScreen(async () => (await import('@/community/screens/Settings')).Settings);
const ChatScreen = lazyScreen(
  async () => (await import('@/messaging/screens/ChatScreen')).ChatScreen,
);
const AttendeePageVesk = lazyScreen(
  async () => (await import('@/community/screens/AttendeePageVesk')).AttendeePageVesk,
);
const ChatTitle = lazyPiece(
  async () => (await import('@/messaging/components/ChatTitle')).ChatTitle,
);

const Stack = createStack<MainRoutes>();

/** A header button that leads back to where the side menu was opened, or to the open event. */
function BackToPreviousStack({
  navigation,
  ...look
}: {
  navigation: RootNavigation;
  name?: 'close-line-vesk';
  buttonTextColor?: string;
}) {
  async function goBack() {
    const isBack = await goBackToPreviousStack(navigation);
    if (!isBack && !isDeadEnd(STACKS_NAMES.selectedEvent)) {
      returnToStack(navigation, STACKS_NAMES.selectedEvent);
    }
  }
  return <BackButton {...look} onPress={goBack} />;
}

/** The screens outside an open event. */
export function MainStack() {
  const { backgroundSkinColor } = useTheme().colors;
  const hasCachedEvent = useHasCachedEvent();
  const { isWL } = WhiteLabelConfig;
  const themed = { contentStyle: { backgroundColor: backgroundSkinColor } };
  const plain = { contentStyle: { backgroundColor: BACKGROUND_COLOR_CURRENT } };

  return (
    <>
      <ThemeStatusBar />
      <Stack.Navigator screenOptions={{ ...withCustomHeader, ...(isWL ? themed : plain) }}>
        <Stack.Screen
          name={EVENTS_STACK_SCREENS_NAMES.MY_EVENTS}
          component={MyEvents}
          options={({ navigation }) => ({
            title: eventGroupStrings.myEvents,
            headerLeft: () =>
              hasCachedEvent ? (
                <BackToPreviousStack
                  navigation={navigation}
                  name="close-line-vesk"
                  buttonTextColor={isWL ? undefined : TARVOMAIN_TITLE_COLOR_CURRENT}
                />
              ) : (
                <HeaderLeft navigation={navigation} isAppLevelLogin />
              ),
            headerRight: () => <SearchEventsButton />,
            header: ({ options }) => (
              <AppLevelTheme>
                <CustomHeader {...options} />
              </AppLevelTheme>
            ),
          })}
        />
        <Stack.Screen
          name="OrganizerEvents"
          component={OrganizerEvents}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name={EVENTS_STACK_SCREENS_NAMES.USER_PROFILE}
          options={{ headerShown: false }}
        >
          {({ navigation }: OfScreen) => (
            <UserProfileVesk
              navigation={navigation}
              goBack={() => returnToStack(navigation, STACKS_NAMES.selectedEvent)}
            />
          )}
        </Stack.Screen>
        <Stack.Screen
          name={EVENTS_STACK_SCREENS_NAMES.EDIT_PROFILE}
          component={EditProfileManager}
          options={({ navigation, route }) => ({
            ...themed,
            title: editProfile.editProfile,
            headerLeft: () => <LeaveProfileEditor navigation={navigation} route={route} />,
          })}
        />
        <Stack.Screen
          name="Settings"
          component={Settings}
          options={({ navigation }) => ({
            ...themed,
            title: settings.settings,
            headerLeft: () => (
              <BackToPreviousStack navigation={navigation} name="close-line-vesk" />
            ),
          })}
        />
        <Stack.Screen
          name="Chat"
          component={ChatScreen}
          options={({ navigation }) => ({
            ...themed,
            headerTitle: () => <ChatTitle />,
            headerLeft: () => <BackToPreviousStack navigation={navigation} />,
          })}
        />
        <Stack.Screen
          name="AttendeePage"
          component={AttendeePageVesk}
          options={{ headerShown: false }}
        />
      </Stack.Navigator>
    </>
  );
}
