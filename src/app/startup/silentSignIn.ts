/*
 * Decides at a start whether the stored email still counts as signed in, and leads on from there.
 * `isSignedIn` reads the stored email, then asks `getSignedInEmail`, and requests tokens last; its
 * false and its failures both end at the login page. For somebody signed in, the connection
 * decides between `leadBack` and `goToMyEvents`.
 */
import { getSignedInEmail, getVerificationTokensByEmail } from '@/api/credentials';
import { statusOf } from '@/api/failures';
import { goToMyEvents } from '@/events/actions';
import { leadBack } from '@/events/services/enterEvent';
import { onError } from '@/foundation/errors/onError';
import { sendLog } from '@/foundation/logging/clientLog';
import { leadToLogin } from '@/foundation/navigation/goToLogin';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { SET_CURRENT_EMAIL } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';

async function isSignedIn() {
  const email = await getCurrentEmail();
  if (!email) return false;
  // The store learns the email before anything is confirmed, and this function does not take it
  // back when the answer is no.
  getStore()?.dispatch({ type: SET_CURRENT_EMAIL, payload: email });
  if (await getSignedInEmail()) return true;
  try {
    return Boolean(await getVerificationTokensByEmail(email));
  } catch (failure) {
    // Not confirmed yet. Or just now, by the link that started the app.
    if (statusOf(failure) === 401) return Boolean(await getSignedInEmail());
    throw failure;
  }
}

/** A returning person simply is in; everybody else gets the login page. Never fails. */
export async function handleSilentSignIn(isOnline: boolean, navigation: RootNavigation) {
  try {
    if (!(await isSignedIn())) return leadToLogin(navigation);
    if (!isOnline) getStore()?.dispatch(leadBack(navigation));
    else getStore()?.dispatch(goToMyEvents(navigation, { callerContext: 'handleSilentSignIn' }));
  } catch (error) {
    // Something falsy can be thrown too; it is logged instead, and leads to the login page all the
    // same.
    if (error) return onError({ error, customAction: () => leadToLogin(navigation) });
    sendLog('Mobile #8 ==> Error thrown on handleSilentSignIn ==> no actual error');
    leadToLogin(navigation);
  }
}
