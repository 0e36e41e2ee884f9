import {
  closeAccount,
  getSignedInEmail,
  getVerificationTokensByEmail,
  getVerificationTokensByEmailFromStorage,
  setCurrentEmail,
} from '@/api/credentials';
import { verifyDevice } from '@/api/endpoints/devices';
import { getEventAssociationPrivacy } from '@/api/endpoints/events';
import { goToMyEvents } from '@/events/actions';
import { TICKET_ID_CONFIRMATION } from '@/foundation/constants';
import { sendDeepLinkData } from '@/foundation/deepLink/actions';
import type { DeepLinkQuery } from '@/foundation/deepLink/types';
import { sendLog } from '@/foundation/logging/clientLog';
import { maskSecrets } from '@/foundation/logging/masks';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { LOGIN_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { closePopup } from '@/foundation/popup/actions';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { HIDE_OVER_APP_LOADER, SHOW_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { StoreAction } from '@/foundation/store/types';
import { put, waitFor } from '@/foundation/store/waitFor';
import { login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { setPrimaryEmail, verifyProcess } from '@/login/actions';
import { openSwitchEmailPopup } from '@/login/popups/actions';
import { stopVerificationRetry } from '@/login/services/verificationRetry';

// Both flows hold the screen, and let it go at their end or hand it on to the flow that follows.

const HIDE_LOADER: StoreAction = { type: HIDE_OVER_APP_LOADER };

/** Whoever is signed in stays where they are. */
function* giveUp(navigation: RootNavigation, textForSignedIn: string = login.verificationFailed) {
  const isIn = yield* waitFor(getSignedInEmail);
  if (!isIn) goToLogin(navigation);
  showToast(isIn ? textForSignedIn : login.verificationFailed);
  return HIDE_LOADER;
}

/** Somebody else is signed in: they decide, and then `action` starts anew without them. */
function askToSwitch(
  signedIn: string,
  action: StoreAction<'COMPLETE_VERIFY_USER' | 'HANDLE_GO_TO_EVENT_DEEP_LINK'>,
) {
  openSwitchEmailPopup(signedIn, () => {
    closeAccount().then(
      () => {
        goToLogin(action.payload.navigation); // nothing is left of the page in front
        getStore()?.dispatch(action);
      },
      () => {}, // it has told the person itself
    );
  });
  return HIDE_LOADER;
}

const logFailure = (number: number, DLParams: DeepLinkQuery, error: unknown) =>
  sendLog({
    msg: `Mobile #${number} ==> Error thrown when tried to verify`,
    DLParams: maskSecrets(DLParams),
    error,
  });

/** Nothing waits for the mail any longer, nor asks whether it came. */
function* goIn(navigation: RootNavigation) {
  stopVerificationRetry();
  yield put(closePopup());
  return goToMyEvents(navigation);
}

function* complete(action: StoreAction<'COMPLETE_VERIFY_USER'>): Generator<unknown, StoreAction> {
  const { DLParams, navigation } = action.payload;
  const { email, token, verificationType } = DLParams as Record<string, string | undefined>;
  const isByTicket = verificationType === TICKET_ID_CONFIRMATION;
  if (!email || !(token || isByTicket)) throw new Error('Invalid DLParams');

  if (yield* waitFor(getVerificationTokensByEmailFromStorage, email)) {
    return yield* goIn(navigation);
  }
  const signedIn = yield* waitFor(getCurrentEmail);
  if (signedIn && signedIn !== email) return askToSwitch(signedIn, action);

  stopVerificationRetry();
  const logged = (number: number) => (error: unknown) => {
    logFailure(number, DLParams, error);
    throw error;
  };
  if (token && !isByTicket) {
    const { status } = yield* waitFor(() => verifyDevice(token).catch(logged(13)));
    if (status !== 200) {
      sendLog('Mobile #11 ==> Error getting verification but request succeeded');
      return yield* giveUp(navigation);
    }
  }
  const tokens = yield* waitFor(() => getVerificationTokensByEmail(email).catch(logged(14)));
  if (!tokens) throw new Error('The device grant is empty');
  yield* waitFor(setCurrentEmail, email);
  return yield* goIn(navigation);
}

/** Signs in with the link of a confirmation mail, or on a device that a ticket number has let in. */
export function* completeVerifyFlow(
  action: StoreAction<'COMPLETE_VERIFY_USER'>,
): Generator<unknown, void> {
  yield put({ type: SHOW_OVER_APP_LOADER });
  let next: StoreAction;
  try {
    next = yield* complete(action);
  } catch (error) {
    const { DLParams, navigation } = action.payload;
    logFailure(10, DLParams, error);
    next = yield* giveUp(navigation);
  }
  yield put(next);
}

function* follow(action: StoreAction<'HANDLE_GO_TO_EVENT_DEEP_LINK'>) {
  const { navigation, currentRoute, linkData } = action.payload;
  // biome-ignore lint/suspicious/noExplicitAny: a key that the link repeats goes on as it came
  const { eventGroupId, eventId, type, email, ticketId } = linkData as Record<string, any>;
  const current = yield* waitFor(getCurrentEmail);
  if (email && ticketId && current && current !== email) return askToSwitch(current, action);

  if (email) yield put(setPrimaryEmail(email));
  const isAssociationPrivateEvent = yield* waitFor(getEventAssociationPrivacy, eventId);
  yield put(
    sendDeepLinkData({ eventGroupId, eventId, type, isAssociationPrivateEvent, email, ticketId }),
  );
  // Signing in anew would cost them the event that they hold.
  const signedIn = yield* waitFor(getSignedInEmail);
  if (signedIn && (!email || email === signedIn)) return goToMyEvents(navigation);
  if (email && ticketId) {
    const verificationType = TICKET_ID_CONFIRMATION;
    return verifyProcess({ verificationType, email, ticketId, navigation });
  }
  if (currentRoute !== LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL) goToLogin(navigation);
  return HIDE_LOADER;
}

/** Remembers the event that a link names, and leads there or to the login. */
export function* handleGoToEventDeepLinkFlow(
  action: StoreAction<'HANDLE_GO_TO_EVENT_DEEP_LINK'>,
): Generator<unknown, void> {
  yield put({ type: SHOW_OVER_APP_LOADER });
  let next: StoreAction;
  try {
    next = yield* follow(action);
  } catch (error) {
    sendLog({ msg: 'handleGoToEventDeepLinkFlow failed', error });
    next = yield* giveUp(action.payload.navigation, login.loginToEventFailed);
  }
  yield put(next);
}
