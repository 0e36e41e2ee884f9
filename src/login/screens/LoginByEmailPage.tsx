/*
 * Takes an address and starts one of two verifications with it, by mail or by ticket. The typed
 * text lives in the store, not in the page, and the field writes each change back there. A press
 * runs the field's check, then the network check, and only then the start, which stores the
 * cleaned address and dispatches the verification. The way by ticket and the close button appear
 * only if the store, and for the latter also the route, allow them.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { isLoginByTicketIdEnabled } from '@/events/selectors';
import { networkValidator } from '@/foundation/connection/connectivity';
import { EMAIL_ASSOCIATION, EMAIL_CONFIRMATION } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { logout } from '@/foundation/identity/logout';
import type { OfRoute } from '@/foundation/navigation/types';
import { HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, login } from '@/foundation/texts';
import { loginTrackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { clearTicketLoginFailed, setPrimaryEmail, verifyProcess } from '@/login/actions';
import { isEmail, sanitizeEmail } from '@/login/checks';
import { ConsentFooter } from '@/login/components/ConsentFooter';
import { LoginField } from '@/login/components/LoginField';
import { LoginLayout } from '@/login/components/LoginLayout';
import { OrLine } from '@/login/components/OrLine';
import { RapidPressable } from '@/login/components/RapidPressable';
import { hardwareBackPress } from '@/login/hardwareBackPress';
import { isSignedInSelector } from '@/login/selectors';
import { useCheckedField } from '@/login/useCheckedField';
import { useLoginLook } from '@/login/useLoginLook';

type Props = OfRoute<'AppLevelLogin'>;
/**
 * Doubles as the verification type that is sent and as the mark of which button shows its spinner.
 */
type Way = typeof EMAIL_CONFIRMATION | typeof EMAIL_ASSOCIATION;

/** Opened by somebody who is signed in, to see the events of another address too. */
function useIsGuestHere({ navigation, route }: Props) {
  const isSignedIn = useStoreSelector(isSignedInSelector);
  // All three conditions must hold. The last one matters because the close button calls goBack,
  // which needs a screen to return to. Boolean turns missing params into false.
  return Boolean(route.params?.isFromAddEG && isSignedIn && navigation.canGoBack());
}

export function LoginByEmailPage({ navigation, route }: Props) {
  const dispatch = useStoreDispatch();
  const look = useLoginLook();
  const canClose = useIsGuestHere({ navigation, route });
  const hasTicketWay = useStoreSelector(isLoginByTicketIdEnabled);
  // One isLoggingIn serves both buttons, so it cannot tell by itself which of them was pressed.
  const { appLevelEmail, isLoggingIn } = useStoreSelector((state) => state.appLevelLogin);
  const { check, problem } = useCheckedField(appLevelEmail, isEmail, errors.enterEmail);
  /** The button that was pressed last: it shows that something is going on. */
  const [way, setWay] = useState<Way>();

  // Dispatch is the only dependency, so as long as it stays the same this runs once, on mount. It
  // also takes down an over-app loader that was still up when the page opened.
  useEffect(() => {
    trackPageView(loginTrackingActions.viewVideoPage, trackingTypes.loginFlow);
    dispatch({ type: HIDE_OVER_APP_LOADER });
  }, [dispatch]);

  function start(verificationType: Way) {
    if (verificationType === EMAIL_CONFIRMATION) Keyboard.dismiss(); // the ticket's page needs it
    setWay(verificationType);
    // The cleaned address is used twice below: it goes back into the store, so the field shows
    // what is really sent, and into the verification.
    const email = sanitizeEmail(appLevelEmail);
    // Comes before verifyProcess, so that the reset cannot wipe out an outcome of the new attempt.
    dispatch(clearTicketLoginFailed());
    dispatch(setPrimaryEmail(email));
    dispatch(verifyProcess({ email, verificationType, navigation }));
  }
  // Returns a handler, so calling submit(EMAIL_CONFIRMATION) while rendering starts nothing yet.
  // When pressed, a failed check ends it before the network is looked at, and start runs only if
  // networkValidator calls it.
  const submit = (verificationType: Way) => () => {
    if (check()) networkValidator(() => start(verificationType));
  };

  // A button spins only if a login is under way and it was the one pressed last. After a press on
  // the ticket button, way is EMAIL_ASSOCIATION, so the mail button stays still although
  // isLoggingIn is true for both. The keyboard's submit key takes the way by mail, like the first
  // button. Pressing the dividing line rapidly calls logout, and a rejection there goes to onError
  // instead of staying unhandled.
  return (
    <ScreenWithCustomHardwareBack onBackPress={hardwareBackPress}>
      <LoginLayout
        corner={
          canClose ? (
            <TertiaryButtonVesk
              isAppLevelLogin
              name="close-line-vesk"
              marginLeft={0}
              onPress={navigation.goBack}
            />
          ) : null
        }
        otherWay={
          hasTicketWay ? (
            <>
              <RapidPressable onRapidPress={() => logout().catch((error) => onError({ error }))}>
                <OrLine color={look.noteColor} />
              </RapidPressable>
              <VeskPrimaryButton
                {...look.outlined}
                text={login.submitByTicketId}
                isLoading={isLoggingIn && way === EMAIL_ASSOCIATION}
                wheelSpinner
                onPress={submit(EMAIL_ASSOCIATION)}
                style={styles.button}
              />
            </>
          ) : null
        }
        footer={<ConsentFooter color={look.noteColor} />}
      >
        <LoginField
          {...problem}
          value={appLevelEmail}
          onChangeText={(text) => dispatch(setPrimaryEmail(text))}
          onSubmitEditing={submit(EMAIL_CONFIRMATION)}
          placeholder={login.email}
          keyboardType="email-address"
          returnKeyType={hasTicketWay ? 'done' : 'go'}
          autoComplete="email"
          textContentType="emailAddress"
        />
        <VeskPrimaryButton
          {...look.main}
          text={login.submitByEmail}
          isLoading={isLoggingIn && way === EMAIL_CONFIRMATION}
          wheelSpinner
          onPress={submit(EMAIL_CONFIRMATION)}
          style={styles.button}
        />
      </LoginLayout>
    </ScreenWithCustomHardwareBack>
  );
}

/**
 * Shared by both buttons, which keeps them equally wide.
 */
const styles = StyleSheet.create({
  button: { width: '100%' },
});
