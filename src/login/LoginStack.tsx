import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { ThemeStatusBar } from '@/components/ThemeStatusBar';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { LOGIN_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import { BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';
import { AlmostFinished } from '@/login/screens/AlmostFinished';
import { AppLevelLogin } from '@/login/screens/AppLevelLogin';
import { TicketIdLogin } from '@/login/screens/TicketIdLogin';
import { TroubleshootLogin } from '@/login/screens/TroubleshootLogin';

const Stack = createNativeStackNavigator();

const Back = ({ onPress }: { onPress: () => void }) => (
  <TertiaryButtonVesk
    isAppLevelLogin
    name="arrow-left-line-vesk"
    marginLeft={0}
    onPress={onPress}
  />
);

/** The way in. */
export function LoginStack() {
  const { colors } = useTheme();
  const backgroundColor = WhiteLabelConfig.isWL
    ? colors.backgroundSkinColor
    : BACKGROUND_COLOR_CURRENT;

  return (
    <>
      <ThemeStatusBar />
      <Stack.Navigator
        screenOptions={{
          title: '',
          headerTitleAlign: 'center',
          headerShadowVisible: false,
          headerStyle: { backgroundColor },
          contentStyle: { backgroundColor },
          gestureEnabled: false,
          animation: 'fade',
        }}
      >
        <Stack.Screen
          name={LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL}
          component={AppLevelLogin}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name="TicketIdLogin"
          component={TicketIdLogin}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name="TroubleshootLogin"
          component={TroubleshootLogin}
          options={({ navigation }) => ({
            headerLeft: () => <Back onPress={navigation.goBack} />,
          })}
        />
        <Stack.Screen
          name="AlmostFinished"
          component={AlmostFinished}
          options={({ navigation }) => ({
            headerLeft: () => <Back onPress={() => goToLogin(navigation)} />,
          })}
        />
      </Stack.Navigator>
    </>
  );
}
