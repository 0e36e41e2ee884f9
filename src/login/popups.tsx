/*
 * Builds a prompt that names the current address and offers a login with another one. The opener
 * waits for the stored address, then tracks the event, then dispatches the popup to the store, so
 * nothing shows until the read has finished. Address and colour reach the popup's body as plain
 * props, and each handler given here closes the popup through the store.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { LOGIN_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { getStore } from '@/foundation/store/storeHandle';
import { eventGroupStrings } from '@/foundation/texts';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

const DontSeeYourEventPopupElement = ({ email, color }: { email?: string; color?: string }) => {
  // Null leaves the colour of T71 and T70 as it is. A given colour stands last in the style arrays
  // and so wins over theirs.
  const ownColor = color ? { color } : null;
  return (
    <View style={styles.body}>
      <Text style={[T71, ownColor]}>
        {`${eventGroupStrings.youNow} `}
        <Text style={[T70, ownColor]}>{email}</Text>
      </Text>
      <Text style={[T71, ownColor]}>{eventGroupStrings.lookingFor}</Text>
    </View>
  );
};

/** Says whose events are listed, and leads to a login with another address. */
export async function openDontSeePopup(
  navigation: RootNavigation,
  color: string | undefined,
  useDefaultColors: boolean,
) {
  // If this read rejects, the function ends here: nothing is tracked and no popup opens.
  const email = await getCurrentEmail();
  const close = () => void getStore()?.dispatch(closePopup());
  function goToLogin() {
    // Closes before navigating, so the popup does not stay up over the login page.
    close();
    navigation.navigate(STACKS_NAMES.login, {
      screen: LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL,
      params: { isFromAddEG: true },
    });
  }
  trackEvent(trackingActions.dontSeeEvent, trackingTypes.eventGroup);
  getStore()?.dispatch(
    openPopup({
      type: 'prompt',
      title: eventGroupStrings.dontSeePlural,
      component: <DontSeeYourEventPopupElement email={email} color={color} />,
      useDefaultColors,
      acceptBtnTxt: eventGroupStrings.enterEmail,
      cancelBtnTxt: eventGroupStrings.cancel,
      onAccept: goToLogin,
      onDecline: close,
      onPressOut: close,
    }),
  );
}

const styles = StyleSheet.create({ body: { gap: VERTICAL_MARGIN_CURRENT } });
