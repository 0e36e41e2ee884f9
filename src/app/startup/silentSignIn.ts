import {
  getVerificationTokensByEmail,
  getVerificationTokensByEmailFromStorage,
} from '@/api/credentials';
import { goToMyEvents } from '@/events/actions';
import { sendLog } from '@/foundation/clientLog';
import { networkValidator } from '@/foundation/connectivity';
import { onError } from '@/foundation/errors/onError';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { getStore } from '@/foundation/store/storeHandle';

/** The event as the device remembers it; without one, the person's events. */
function openOffline(navigation: RootNavigation) {
  if (getStore()?.getState().eventData.currentEventId) {
    navigation.navigate(STACKS_NAMES.selectedEvent);
  } else {
    navigation.navigate(STACKS_NAMES.events, { screen: EVENTS_STACK_SCREENS_NAMES.MY_EVENTS });
  }
}

async function isSignedIn() {
  const email = await getCurrentEmail();
  if (!email) return false;
  return Boolean(
    (await getVerificationTokensByEmailFromStorage(email)) ??
      (await getVerificationTokensByEmail(email)),
  );
}

/** A returning person simply is in; everybody else gets the login page. Never fails. */
export async function handleSilentSignIn(isOnline: boolean, navigation: RootNavigation) {
  try {
    if (!(await isSignedIn())) goToLogin(navigation);
    else if (!isOnline) openOffline(navigation);
    else getStore()?.dispatch(goToMyEvents(navigation, { callerContext: 'handleSilentSignIn' }));
  } catch (error) {
    if (error) {
      onError({ error, customAction: () => goToLogin(navigation) });
    } else {
      sendLog('Mobile #8 ==> Error thrown on handleSilentSignIn ==> no actual error');
      goToLogin(navigation);
    }
  }
}

export async function startSilentSignIn(navigation: RootNavigation) {
  let isOnline: boolean | null;
  try {
    isOnline = await networkValidator();
  } catch (error) {
    onError({ error, msg: 'Mobile #5 ==> Failed to handle initial app launch' });
    goToLogin(navigation);
    return;
  }
  await handleSilentSignIn(isOnline === true, navigation);
}
