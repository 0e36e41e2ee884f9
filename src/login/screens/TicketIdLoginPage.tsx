/*
 * Takes a ticket number and verifies it together with the address given earlier. The number is
 * kept in the store, and the field trims each change before it is written there. Button and
 * keyboard share one submit path: the field's check, then the network check, then the
 * verification. A link in the footer explains where to find the number.
 */
import { Keyboard, StyleSheet } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { Text } from '@/components/text/Text';
import { networkValidator } from '@/foundation/connection/connectivity';
import { TICKET_ID_CONFIRMATION } from '@/foundation/constants';
import { backToLogin } from '@/foundation/navigation/goToLogin';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { appLogin, errors, login } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { setTicketNumber, verifyProcess } from '@/login/actions';
import { isTicketNumber } from '@/login/checks';
import { LoginField } from '@/login/components/LoginField';
import { LoginLayout } from '@/login/components/LoginLayout';
import { openWhereIsYourTicket } from '@/login/popups/actions';
import { submittedEmailSelector } from '@/login/selectors';
import { useCheckedField } from '@/login/useCheckedField';
import { useLoginLook } from '@/login/useLoginLook';

/** Asks whoever gave a known address for the number of their ticket. */
export function TicketIdLoginPage({ navigation }: OfScreen) {
  const dispatch = useStoreDispatch();
  const look = useLoginLook();
  // The address is not asked for again on this page; it comes from the store and is sent along
  // with the number.
  const email = useStoreSelector(submittedEmailSelector);
  const { appLevelTicketId, isLoggingIn } = useStoreSelector((state) => state.appLevelLogin);
  // The same hook as on the address page, here with the rule and the error text for ticket
  // numbers. Its problem is spread into the field below.
  const { check, problem } = useCheckedField(
    appLevelTicketId,
    isTicketNumber,
    errors.ticketIdNotValid,
  );

  function start() {
    // The field opens the keyboard by itself through autoFocus, so it has to be put away once the
    // number is on its way.
    Keyboard.dismiss();
    dispatch(
      verifyProcess({
        email,
        verificationType: TICKET_ID_CONFIRMATION,
        ticketId: appLevelTicketId,
        navigation,
      }),
    );
  }
  // An invalid number stops at check, so neither the network check nor the dispatch happens. Start
  // is handed over as a callback, not called here.
  const submit = () => check() && networkValidator(start);

  // The hardware back button runs backToLogin, not the handler of the address page. Since the
  // field trims on every change, " 123 " is stored as "123", and both the check and the
  // verification see the trimmed number. One isLoading flag is enough here, as there is only one
  // way to submit.
  return (
    <ScreenWithCustomHardwareBack onBackPress={backToLogin}>
      <LoginLayout
        footer={
          <VeskSecondaryButton
            aria-label={appLogin.cantFindYouTicket}
            onPress={openWhereIsYourTicket}
            style={styles.help}
          >
            <Text style={[T71, styles.link, { color: look.textColor }]}>
              {appLogin.cantFindYouTicket}
            </Text>
          </VeskSecondaryButton>
        }
      >
        <LoginField
          {...problem}
          value={appLevelTicketId}
          onChangeText={(text) => dispatch(setTicketNumber(text.trim()))}
          onSubmitEditing={submit}
          placeholder={appLogin.enterTicketId}
          keyboardType="number-pad"
          returnKeyType="next"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          autoFocus
        />
        <VeskPrimaryButton
          {...look.main}
          text={login.next}
          isLoading={isLoggingIn}
          wheelSpinner
          onPress={submit}
          style={styles.button}
        />
      </LoginLayout>
    </ScreenWithCustomHardwareBack>
  );
}

/**
 * The transparent background and the underline make the help button look like a link.
 */
const styles = StyleSheet.create({
  button: { width: '100%' },
  help: { backgroundColor: 'transparent' },
  link: { textDecorationLine: 'underline' },
});
