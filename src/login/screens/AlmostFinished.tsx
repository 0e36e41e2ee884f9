/*
 * Renders the page on which somebody waits for their confirmation mail. A hook supplies the
 * address, the action behind the button and the flags that go with it, while the store says
 * whether to show the spinner. The one button at the bottom has two roles: until the mail has been
 * sent again it runs the hook's action, and afterwards it leads to the help page.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { EMAIL_MISMATCH } from '@/foundation/constants';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { login } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40, T70, T70_LANORD, T71 } from '@/foundation/theme/textStyles';
import { loginTrackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { SeatsMark } from '@/login/components/SeatsMark';
import { useLoginLook } from '@/login/useLoginLook';
import { useMailConfirmation } from '@/login/useMailConfirmation';

/** Shows while somebody looks for their confirmation mail. */
export function AlmostFinished({ navigation }: OfScreen) {
  const { titleColor, textColor: color } = useLoginLook();
  const { bottom } = useSafeAreaInsets();
  const { email, isAsking, hasResent, askNow } = useMailConfirmation(navigation);
  // Kept with the event groups in the store, apart from the hook's isAsking: this flag drives the
  // spinner in the middle, isAsking the one in the button.
  const isConfirmed = useStoreSelector((state) => state.eventGroups.showVerifySpinner);

  // Runs on mount and again whenever the address changes, so a new address counts as another page
  // view.
  useEffect(() => {
    const { almostFinishedPage } = loginTrackingActions;
    trackPageView(almostFinishedPage, trackingTypes.loginFlow, undefined, { email });
  }, [email]);

  // Passes the same mismatch type as the popup for an address without events, but no event.
  const getHelp = () =>
    navigation.navigate(STACKS_NAMES.login, {
      screen: 'TroubleshootLogin',
      params: { mismatchType: EMAIL_MISMATCH },
    });
  // Has to switch on the same flag as onPress below, or the label would promise something else
  // than the press does. False pairs hardTime with askNow, true pairs stillHaving with getHelp.
  const question = hasResent ? login.stillHaving : login.hardTime;

  // The bottom inset is added to a fixed 24, so an inset of 34 gives a padding of 58. Both the
  // question's label and its visible text come from the same variable, which keeps screen readers
  // in step.
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
      <View style={styles.middle}>
        {WhiteLabelConfig.isWL ? null : <SeatsMark />}
        <Text role="heading" style={[T40, styles.title, { color: titleColor }]}>
          {login.almostDone}
        </Text>
        {email ? (
          <View>
            <Text style={[T71, styles.text, { color }]}>{login.sentEmail}</Text>
            <Text selectable style={[T70, styles.text, { color }]}>
              {email}
            </Text>
          </View>
        ) : null}
        <View style={styles.spinner}>
          {isConfirmed ? <Spinner loaderSize={{ width: 40, height: 40 }} /> : null}
        </View>
      </View>
      <VeskSecondaryButton
        aria-label={question}
        isLoading={isAsking}
        onPress={hasResent ? getHelp : askNow}
        style={styles.question}
      >
        <Text style={[T70_LANORD, styles.link, { color }]}>{question}</Text>
      </VeskSecondaryButton>
    </ScrollView>
  );
}

/**
 * The spinner's box keeps its height of 40, equal to the spinner itself, so the centred content
 * does not jump when it appears. The two flexGrow values push the button to the bottom on a tall
 * screen and still let a short one scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VERTICAL_MARGIN_CURRENT,
  },
  title: { marginTop: VERTICAL_MARGIN_CURRENT, textAlign: 'center' },
  text: { textAlign: 'center' },
  spinner: { height: 40 },
  question: { backgroundColor: 'transparent' },
  link: { textDecorationLine: 'underline' },
});
