import { askForGrant, getSignedInEmail, signInAs } from '@/api/credentials';
import { verifyDevice } from '@/api/endpoints/devices';
import { getEventAssociationPrivacy } from '@/api/endpoints/events';
import { statusOf } from '@/api/failures';
import { giveUpEntry, goToMyEvents } from '@/events/actions';
import { TICKET_ID_CONFIRMATION } from '@/foundation/constants';
import { sendDeepLinkData } from '@/foundation/deepLink/actions';
import type { DeepLinkQuery } from '@/foundation/deepLink/types';
import { sendLog } from '@/foundation/logging/clientLog';
import { maskSecrets } from '@/foundation/logging/masks';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { LOGIN_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { closePopup } from '@/foundation/popup/actions';
import { HIDE_OVER_APP_LOADER, SHOW_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { RootState, StoreAction } from '@/foundation/store/types';
import { put, readStore, waitFor } from '@/foundation/store/waitFor';
import { login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { setPrimaryEmail, verifyProcess } from '@/login/actions';
import { sanitizeEmail } from '@/login/checks';
import { openSwitchEmailPopup } from '@/login/popups/actions';
import { stopVerificationRetry } from '@/login/services/verificationRetry';

type Step = Generator<unknown, StoreAction>;

/**
 * Holds the screen until it is known what follows, which lets it go. Whoever is signed in goes on
 * where they were when that fails.
 */
function* lead(navigation: RootNavigation, steps: Step, explain: (error: unknown) => string) {
  yield put({ type: SHOW_OVER_APP_LOADER });
  let next: StoreAction = giveUpEntry(navigation);
  try {
    next = yield* steps;
  } catch (error) {
    const reason = explain(error);
    showToast((yield* waitFor(getSignedInEmail)) ? reason : login.verificationFailed);
  }
  yield put(next);
}

/** Somebody else is signed in, and decides whether to go on as the one whom the link names. */
function askToSwitch(navigation: RootNavigation, signedIn: string, goOn: () => unknown) {
  openSwitchEmailPopup(signedIn, goOn);
  return giveUpEntry(navigation);
}

const logFailure = (number: number, DLParams: DeepLinkQuery, error: unknown) =>
  sendLog({
    msg: `Mobile #${number} ==> Error thrown when tried to verify`,
    DLParams: { ...maskSecrets(DLParams), email: DLParams.email },
    error,
  });

/** Nothing waits for the mail any longer, nor asks whether it came. */
function* goIn(navigation: RootNavigation) {
  stopVerificationRetry();
  yield put(closePopup());
  return goToMyEvents(navigation);
}

/** Lets the device in that has asked for the mail, which need not be this one. */
async function confirm(token: string, DLParams: DeepLinkQuery) {
  try {
    const { status } = await verifyDevice(token);
    if (status === 200) return true;
    sendLog('Mobile #11 ==> Error getting verification but request succeeded');
  } catch (error) {
    logFailure(13, DLParams, error); // a link that was pressed before is refused, too
  }
  return false;
}

/** The grant of this device, or nothing where the server doesn't let it in. */
async function askForOwnGrant(email: string, DLParams: DeepLinkQuery) {
  try {
    const grant = await askForGrant(email);
    if (!grant) throw new Error('The device grant is empty');
    return grant;
  } catch (error) {
    if (statusOf(error) === 401) return undefined;
    logFailure(14, DLParams, error);
    throw error;
  }
}

function* complete({ payload }: StoreAction<'COMPLETE_VERIFY_USER'>): Step {
  const { DLParams, navigation, mayReplace } = payload;
  const { token, verificationType, ...link } = DLParams as Record<string, string | undefined>;
  const email = sanitizeEmail(link.email ?? '');
  const isByTicket = verificationType === TICKET_ID_CONFIRMATION;
  if (!email || !(token || isByTicket)) throw new Error('Invalid DLParams');

  const signedIn = yield* waitFor(getSignedInEmail);
  const confirming = token && !isByTicket ? confirm(token, DLParams) : undefined;
  if (signedIn === email) return yield* goIn(navigation);

  const isConfirmed = yield* waitFor(() => confirming);
  const grant = yield* waitFor(askForOwnGrant, email, DLParams);
  if (grant && signedIn && !mayReplace) {
    return askToSwitch(navigation, signedIn, () =>
      signInAs(email, grant).then(
        () => getStore()?.dispatch(goToMyEvents(navigation)),
        () => {}, // it has told the person itself
      ),
    );
  }
  if (grant) {
    yield* waitFor(signInAs, email, grant);
    return yield* goIn(navigation);
  }
  if (!isConfirmed) throw new Error('The link was refused');
  showToast(login.otherDeviceIsIn, { duration: 4000 });
  return giveUpEntry(navigation);
}

/** Signs in with the link of a confirmation mail, or on a device that a ticket number has let in. */
export function* completeVerifyFlow(
  action: StoreAction<'COMPLETE_VERIFY_USER'>,
): Generator<unknown, void> {
  const { DLParams, navigation } = action.payload;
  yield* lead(navigation, complete(action), (error) => {
    logFailure(10, DLParams, error);
    return login.verificationFailed;
  });
}

/** Waiting for their mail, say. They go on from there, unless a link is for somebody else. */
const isOnWayIn =
  (email?: string) =>
  ({ appLoading, appLevelLogin }: RootState) =>
    appLoading.currentDrawerRouteName === STACKS_NAMES.login &&
    (!email || email === appLevelLogin.submittedEmail);

function* follow({ type: command, payload }: StoreAction<'HANDLE_GO_TO_EVENT_DEEP_LINK'>): Step {
  const { navigation, currentRoute, linkData, mayReplace } = payload;
  // biome-ignore lint/suspicious/noExplicitAny: a key that the link repeats goes on as it came
  const { eventGroupId, eventId, type, ticketId, ...link } = linkData as Record<string, any>;
  const email = link.email && sanitizeEmail(String(link.email));
  const signedIn = yield* waitFor(getSignedInEmail);
  if (email && ticketId && signedIn && signedIn !== email && !mayReplace) {
    const again = { type: command, payload: { ...payload, mayReplace: true } };
    return askToSwitch(navigation, signedIn, () => getStore()?.dispatch(again));
  }

  if (email) yield put(setPrimaryEmail(email));
  const isAssociationPrivateEvent = yield* waitFor(getEventAssociationPrivacy, eventId);
  yield put(
    sendDeepLinkData({ eventGroupId, eventId, type, isAssociationPrivateEvent, email, ticketId }),
  );
  // Signing in anew would cost them the event that they hold.
  if (signedIn && (!email || email === signedIn)) return goToMyEvents(navigation);
  if (email && ticketId) {
    const verificationType = TICKET_ID_CONFIRMATION;
    return verifyProcess({ verificationType, email, ticketId, navigation });
  }
  const isAtLogin = currentRoute === LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL;
  if (!isAtLogin && !(yield* readStore(isOnWayIn(email)))) {
    goToLogin(navigation, { isFromAddEG: Boolean(signedIn) }); // who can give it up
  }
  return { type: HIDE_OVER_APP_LOADER };
}

/** Remembers the event that a link names, and leads there or to the login. */
export function* handleGoToEventDeepLinkFlow(
  action: StoreAction<'HANDLE_GO_TO_EVENT_DEEP_LINK'>,
): Generator<unknown, void> {
  yield* lead(action.payload.navigation, follow(action), (error) => {
    sendLog({ msg: 'handleGoToEventDeepLinkFlow failed', error });
    return login.loginToEventFailed;
  });
}
