import {
  getVerificationTokensByEmail,
  getVerificationTokensByEmailFromStorage,
} from '@/api/credentials';
import { statusOf } from '@/api/failures';
import { goToMyEvents } from '@/events/actions';
import { returnToHeldGroup } from '@/events/services/currentGroup';
import { onError } from '@/foundation/errors/onError';
import { sendLog } from '@/foundation/logging/clientLog';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { openMyEvents } from '@/foundation/navigation/openMyEvents';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { SET_CURRENT_EMAIL } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';

/** The event as the device remembers it; without one, the person's events. */
function openOffline(navigation: RootNavigation) {
  if (getStore()?.getState().eventData.currentEventId) {
    navigation.navigate(STACKS_NAMES.selectedEvent);
  } else {
    openMyEvents(navigation);
  }
}

async function isSignedIn() {
  const email = await getCurrentEmail();
  if (!email) return false;
  getStore()?.dispatch({ type: SET_CURRENT_EMAIL, payload: email });
  const isKnown = async () => Boolean(await getVerificationTokensByEmailFromStorage(email));
  if (await isKnown()) return true;
  try {
    return Boolean(await getVerificationTokensByEmail(email));
  } catch (failure) {
    // Not confirmed yet. Or just now, by the link that started the app.
    if (statusOf(failure) === 401) return isKnown();
    throw failure;
  }
}

/** Whoever is on their way in, waiting for a mail say, stays where they were. */
export function leadToLogin(navigation: RootNavigation) {
  const { currentDrawerRouteName } = getStore()?.getState().appLoading ?? {};
  if (currentDrawerRouteName !== STACKS_NAMES.login) goToLogin(navigation);
}

/** A returning person simply is in; everybody else gets the login page. Never fails. */
export async function handleSilentSignIn(isOnline: boolean, navigation: RootNavigation) {
  try {
    if (!(await isSignedIn())) return leadToLogin(navigation);
    await getStore()?.dispatch(returnToHeldGroup());
    if (!isOnline) openOffline(navigation);
    else getStore()?.dispatch(goToMyEvents(navigation, { callerContext: 'handleSilentSignIn' }));
  } catch (error) {
    if (error) {
      onError({ error, customAction: () => leadToLogin(navigation) });
    } else {
      sendLog('Mobile #8 ==> Error thrown on handleSilentSignIn ==> no actual error');
      leadToLogin(navigation);
    }
  }
}
