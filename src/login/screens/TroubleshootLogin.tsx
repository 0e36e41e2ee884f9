/*
 * Shows a person whose login failed two things to check, with one button to try again and one to
 * reach support. The route's mismatchType steers both buttons: it picks the way back to the login,
 * and the section that goes into the support mail. The failed attempts come from the store and go
 * into the mail and partly into tracking. Mails leave through write, which wraps a section into
 * the full support text; tellReason first waits for its section, while contactSupport has its
 * sections at hand.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Text } from '@/components/text/Text';
import { DEEP_LINK_MISMATCH, EMAIL_TICKET_MISMATCH } from '@/foundation/constants';
import { sendEmail } from '@/foundation/links/sendEmail';
import { backToLogin, goToLogin } from '@/foundation/navigation/goToLogin';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { troubleshootLogin as texts } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T30, T60_INTER, T60_INTER_REGULAR } from '@/foundation/theme/textStyles';
import { loginTrackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent, trackPageView } from '@/foundation/tracking/tracking';
import { openReasonPopup } from '@/login/popups/actions';
import type { CantLoginReason } from '@/login/popups/bodies';
import { ABOUT_TICKET, aboutEmail, aboutLink, supportMail } from '@/login/services/supportMail';
import { useLoginLook } from '@/login/useLoginLook';

const { loginFlow } = trackingTypes;

/** What to check before a further try, and the way to people who help. */
export function TroubleshootLogin({ navigation, route }: OfRoute<'TroubleshootLogin'>) {
  const look = useLoginLook();
  const { bottom } = useSafeAreaInsets();
  const { mismatchType, event } = route.params;
  const attempts = useStoreSelector((state) => state.failedLoginAttempts.failedLoginAttempts);
  // The attempts are those of the render that made this function, so a tellReason handed to the
  // popup keeps the list it was opened with.
  const write = (section: string) => sendEmail(supportMail(attempts, section));

  // The empty dependency list counts one page view per mount; without it, a change in the store's
  // attempts would count another.
  useEffect(() => {
    trackPageView(loginTrackingActions.troubleshootPage, loginFlow);
  }, []);

  /** Whom a link has led to somebody else's event is signed in already. */
  const tryAgain = () =>
    mismatchType === DEEP_LINK_MISMATCH
      ? goToLogin(navigation, { isFromAddEG: true })
      : backToLogin(navigation);

  // Building the section may take a request for the event's name. aboutEmail catches a failure of
  // that request, so the mail still opens, with "No Event" in place of the name.
  async function tellReason(reason: CantLoginReason) {
    // With no attempt in the store, at(0) gives undefined, and the event goes out without an
    // address.
    trackEvent(reason, loginFlow, undefined, { email: attempts.at(0)?.email, reason });
    write(await aboutEmail(reason));
  }
  function contactSupport() {
    openReasonPopup(tellReason);
    if (mismatchType === EMAIL_TICKET_MISMATCH) {
      trackEvent(loginTrackingActions.emailTicketMismatch, loginFlow, undefined, attempts.at(0));
      write(ABOUT_TICKET);
    } else if (mismatchType === DEEP_LINK_MISMATCH) {
      trackEvent(loginTrackingActions.deepLinkMismatch, loginFlow, event);
      write(aboutLink(event));
    }
  }

  // The pieces sit in one outer Text so that they wrap as a single paragraph. The inner Text
  // inherits size and colour, and changes the font alone.
  const point = (start: string, strong: string, end: string) => (
    <Text style={[T60_INTER_REGULAR, { color: look.textColor }]}>
      {start}
      <Text style={styles.strong}>{strong}</Text>
      {end.trimStart()}
    </Text>
  );
  // The inset is added to the fixed 24, so an inset of 34 gives 58 and keeps the lower button
  // clear of the system's bar.
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
      <Text role="heading" style={[T30, { color: look.titleColor }]}>
        {texts.title}
      </Text>
      {point(texts.oneStart, texts.sameEmail, texts.oneFinish)}
      {point(texts.twoStart, texts.alternateLogin, texts.twoFinish)}
      <View style={styles.buttons}>
        <VeskPrimaryButton
          {...look.main}
          text={texts.tryAgain}
          onPress={tryAgain}
          style={styles.button}
        />
        <VeskPrimaryButton
          {...look.quiet}
          text={texts.contactSupport}
          pressedDarken
          onPress={contactSupport}
          style={styles.button}
        />
      </View>
    </ScrollView>
  );
}

/**
 * Both page and buttons need flexGrow: the first stretches the content to the height of the
 * screen, the second takes what is left and pushes the buttons to its end. Longer content scrolls
 * instead.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: 1.5 * VERTICAL_MARGIN_CURRENT,
    paddingTop: VERTICAL_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  strong: { fontFamily: T60_INTER.fontFamily, fontWeight: T60_INTER.fontWeight },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: VERTICAL_MARGIN_CURRENT / 2 },
  button: { width: '100%' },
});
