/*
 * Sagas that decide where a person goes after a sign-in attempt or a link. Whether somebody is let
 * in hangs on a token stored on the device for their email. A link to an event is first saved in
 * the store, then leads to the person's events, to a noted ticket attempt or to the login page.
 * The two flows that wait for something show the loader over the app and take it away in a finally
 * block.
 */
import { call, put } from 'redux-saga/effects';
import { getVerificationTokensByEmailFromStorage } from '@/api/credentials';
import { getEventAssociationPrivacy } from '@/api/endpoints/events';
import { goToMyEvents } from '@/events/actions';
import { sendLog } from '@/foundation/clientLog';
import { TICKET_ID_CONFIRMATION } from '@/foundation/constants';
import { sendDeepLinkData } from '@/foundation/deepLink/actions';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { LOGIN_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { closePopup } from '@/foundation/popup/actions';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import {
  APP_LEVEL_LOGIN_ATTEMPT,
  HIDE_OVER_APP_LOADER,
  SHOW_OVER_APP_LOADER,
} from '@/foundation/store/actionTypes';
import { login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import {
  type completeVerify,
  type handleGoToEventDeepLink,
  setPrimaryEmail,
  verifyProcess,
} from '@/login/actions';
import { stopVerificationRetry } from '@/login/verificationRetry';

/**
 * A missing or empty email gives false without a look into the storage.
 */
const isGranted = async (email?: string) =>
  Boolean(email && (await getVerificationTokensByEmailFromStorage(email)));

const isSignedIn = async () => isGranted(await getCurrentEmail());

function giveUp(navigation: RootNavigation) {
  goToLogin(navigation);
  showToast(login.verificationFailed);
}

/** Notes the attempt. The person signs in on the login page. */
export function* verifyProcessFlow({ payload }: ReturnType<typeof verifyProcess>) {
  // The navigation object is taken out, so that just the data of the attempt reaches the store.
  const { navigation, ...attempt } = payload;
  yield put({ type: APP_LEVEL_LOGIN_ATTEMPT, payload: attempt });
  goToLogin(navigation);
}

/** Lets in whoever is confirmed on this device already. */
export function* completeVerifyFlow({ payload }: ReturnType<typeof completeVerify>): Generator {
  const { DLParams, navigation } = payload;
  yield put({ type: SHOW_OVER_APP_LOADER });
  try {
    if (yield call(isGranted, DLParams.email as string | undefined)) {
      yield put(closePopup());
      stopVerificationRetry();
      yield put(goToMyEvents(navigation));
    } else {
      giveUp(navigation);
    }
  } finally {
    // A finally block also runs when the saga is cancelled, so a flow that a newer one replaces
    // doesn't leave its own loader on.
    yield put({ type: HIDE_OVER_APP_LOADER });
  }
}

/** Remembers the event that a link names, and leads there or to the login. */
export function* handleGoToEventDeepLinkFlow({
  payload,
}: ReturnType<typeof handleGoToEventDeepLink>): Generator {
  const { navigation, currentRoute, linkData } = payload;
  // biome-ignore lint/suspicious/noExplicitAny: a key that the link repeats goes on as it came
  const { eventGroupId, eventId, type, email, ticketId } = linkData as Record<string, any>;
  yield put({ type: SHOW_OVER_APP_LOADER });
  try {
    // Set before the request, so the address is kept even when that fails.
    if (email) yield put(setPrimaryEmail(email));
    const { data } = (yield call(getEventAssociationPrivacy, eventId)) as Awaited<
      ReturnType<typeof getEventAssociationPrivacy>
    >;
    const isAssociationPrivateEvent = data.private;
    // Saved before anything navigates and whoever the person is, so the event is known still after
    // a detour through the login.
    yield put(
      sendDeepLinkData({
        eventGroupId,
        eventId,
        type,
        isAssociationPrivateEvent,
        email,
        ticketId,
      }),
    );
    // The order matters: a session counts just without an email in the link. With an email and a
    // ticketId, the attempt is handed on as its own action. An email alone leads to the login,
    // even for somebody signed in. Whoever is on the login page already stays there, without a
    // second navigation.
    if (!email && (yield call(isSignedIn))) {
      yield put(goToMyEvents(navigation));
    } else if (email && ticketId) {
      const verificationType = TICKET_ID_CONFIRMATION;
      yield put(verifyProcess({ verificationType, email, ticketId, navigation }));
    } else if (currentRoute !== LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL) {
      goToLogin(navigation);
    }
  } catch (error) {
    // A failed request ends here, with a toast on the login page, and the saga finishes without
    // throwing.
    sendLog({ msg: 'handleGoToEventDeepLinkFlow failed', error });
    giveUp(navigation);
  } finally {
    yield put({ type: HIDE_OVER_APP_LOADER });
  }
}
