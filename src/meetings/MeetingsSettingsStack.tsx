import { createStack } from '@/foundation/navigation/createStack';
import type { MeetingsSettingsRoutes } from '@/foundation/navigation/routes';
import { MeetingsAvailabilityScreen } from '@/meetings/screens/MeetingsAvailabilityScreen';
import { MeetingsSettingsScreen } from '@/meetings/screens/MeetingsSettingsScreen';

const Stack = createStack<MeetingsSettingsRoutes>();

/** How the person wants to meet others at the open event. */
export const MeetingsSettingsStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="MeetingsSettingsScreen" component={MeetingsSettingsScreen} />
    <Stack.Screen name="MeetingsAvailabilityScreen" component={MeetingsAvailabilityScreen} />
  </Stack.Navigator>
);
