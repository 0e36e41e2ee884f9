/*
 * Builds the navigator of the sign-in: the page for the email address, the one for a ticket, one
 * for trouble and a last step. The navigator exists just while this stack has the focus, so losing
 * the focus throws its state away. Colours come from the login look, shared by the header and the
 * content behind each page.
 */
import { useIsFocused } from '@react-navigation/native';
import { BackButton } from '@/components/headers/BackButton';
import { withCustomHeader } from '@/components/headers/CustomHeader';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ThemeStatusBar } from '@/components/screen/ThemeStatusBar';
import { createStack } from '@/foundation/navigation/createStack';
import { backToLogin } from '@/foundation/navigation/goToLogin';
import { LOGIN_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import type { LoginRoutes } from '@/foundation/navigation/routes';
import { errors } from '@/foundation/texts';
import { AlmostFinished } from '@/login/screens/AlmostFinished';
import { LoginByEmailPage } from '@/login/screens/LoginByEmailPage';
import { TicketIdLoginPage } from '@/login/screens/TicketIdLoginPage';
import { TroubleshootLogin } from '@/login/screens/TroubleshootLogin';
import { useLoginLook } from '@/login/useLoginLook';

const Stack = createStack<LoginRoutes>();

/** Of an organiser's app on a disc, since their picture may lie behind it. */
function Back({ onPress, isOverPicture }: { onPress: () => void; isOverPicture?: boolean }) {
  const { overPicture } = useLoginLook();
  // The look for lying over a picture is spread first, so it can't replace the press handler.
  // Without isOverPicture, nothing is spread.
  return <BackButton {...(isOverPicture && overPicture)} isAppLevelLogin onPress={onPress} />;
}

/** The way in. It begins anew each time: nobody who is in comes back to the middle of a sign-in. */
export function LoginStack() {
  const { backgroundColor } = useLoginLook();
  // Returning null unmounts the navigator and forgets which page was open. Both hooks run before
  // this point, as React needs the same hooks in each render.
  if (!useIsFocused()) return null;

  return (
    <>
      <ThemeStatusBar />
      <Stack.Navigator
        screenLayout={({ children }) => (
          <ErrorBoundaryWithNavigation message={errors.generalError}>
            {children}
          </ErrorBoundaryWithNavigation>
        )}
        screenOptions={{
          ...withCustomHeader,
          headerStyle: { backgroundColor },
          contentStyle: { backgroundColor },
          gestureEnabled: false,
          animation: 'fade',
        }}
      >
        <Stack.Screen
          name={LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL}
          component={LoginByEmailPage}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name="TicketIdLogin"
          component={TicketIdLoginPage}
          options={({ navigation }) => ({
            headerTransparent: true,
            headerStyle: { backgroundColor: 'transparent' },
            // This goes through backToLogin, not goBack, so the way back doesn't hang on which
            // page came before. The header is transparent here, so the button may lie over the
            // picture.
            headerLeft: () => <Back isOverPicture onPress={() => backToLogin(navigation)} />,
          })}
        />
        <Stack.Screen
          name="TroubleshootLogin"
          component={TroubleshootLogin}
          options={({ navigation }) => ({
            // Here it is a plain step back, to whichever page led here.
            headerLeft: () => <Back onPress={navigation.goBack} />,
          })}
        />
        <Stack.Screen
          name="AlmostFinished"
          component={AlmostFinished}
          options={({ navigation }) => ({
            // As on the ticket page, the way back is to the login itself, not to the page before.
            headerLeft: () => <Back onPress={() => backToLogin(navigation)} />,
          })}
        />
      </Stack.Navigator>
    </>
  );
}
