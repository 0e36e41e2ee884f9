/*
 * A request to sign in runs here as one generator: it marks the start in the store, tracks it,
 * asks the server about the address and puts the action that comes next. verify chooses between
 * the ticket page, signIn and a popup, and signIn falls back to registerDevice when the grant is
 * refused with 401. An action handed back means there is a way on; undefined means the person has
 * already been shown why not. That one value decides both of the closing actions.
 */
import { askForGrant, signInAs } from '@/api/credentials';
import { isEmailAssociated } from '@/api/endpoints/devices';
import { getHasWLPublicEventsByGroup } from '@/api/endpoints/events';
import { statusOf } from '@/api/failures';
import { goToMyEvents } from '@/events/actions';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import {
  EMAIL_ASSOCIATION,
  EMAIL_CONFIRMATION,
  TICKET_ID_CONFIRMATION,
} from '@/foundation/constants';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import { onError } from '@/foundation/errors/onError';
import { sendLog } from '@/foundation/logging/clientLog';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { put, readStore, waitFor } from '@/foundation/store/waitFor';
import { login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { loginTrackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { openNoAssociatedEventsPopup } from '@/login/popups/actions';
import { explainFailure, registerDevice } from '@/login/services/registerDevice';
import type { Verification } from '@/login/types';

type Link = DeepLinkRecord | null | undefined;

/** The ticket number doesn't go along: with the address it signs a person in. */
function trackStart({ verificationType, email }: Verification, link: Link) {
  const properties = { verificationType, email, hasDeepLink: Boolean(link) };
  const track = (action: string, event?: object) =>
    trackEvent(action, trackingTypes.loginFlow, event, properties);

  // A ticket attempt counts as such even when a deep link is present; the link then shows only in
  // hasDeepLink.
  if (verificationType === TICKET_ID_CONFIRMATION) {
    track(loginTrackingActions.loginWithTicketIdStart);
  } else if (link) {
    track(loginTrackingActions.loginWithDeepLinkStart, { id: link.eventId });
  } else {
    track(loginTrackingActions.loginStart);
  }
  if (verificationType === EMAIL_CONFIRMATION) track(loginTrackingActions.loginWithEmailMagicLink);
}

/** Whether somebody who is not registered to any event may still enter one. */
function* hasOpenEvent(link: Link) {
  // In a white label app the link plays no part. Elsewhere a missing link gives false, and a link
  // gives true unless its isAssociationPrivateEvent is set.
  if (WhiteLabelConfig.isWL) return yield* waitFor(getHasWLPublicEventsByGroup);
  return Boolean(link && !link.isAssociationPrivateEvent);
}

/** A device that the server knows is in at once. */
function* signIn(verification: Verification): Generator<unknown, StoreAction | undefined> {
  const { email, navigation } = verification;
  try {
    // Both calls share the try, so a 401 from signInAs leads to registerDevice just as one from
    // askForGrant does. An empty answer is not an error: it is logged and ends at the toast below.
    const tokens = yield* waitFor(askForGrant, email);
    if (tokens) {
      yield* waitFor(signInAs, email, tokens);
      return goToMyEvents(navigation);
    }
    const msg = 'Mobile #9 ==> Error thrown when tried to verify and nothing happened';
    sendLog({ msg, email });
  } catch (error) {
    // Returning from here skips the toast, since registerDevice decides what follows. What it
    // throws is not caught in this function and reaches the catch in verifyProcessFlow.
    if (statusOf(error) === 401) return yield* registerDevice(verification);
    const msg = 'Mobile #13 ==> Error thrown when in verify process for email, not 404';
    onError({ error, msg });
  }
  showToast(login.loginFailed);
  return undefined;
}

/** Gives what comes next; nothing when the person has been told why they can't go on. */
function* verify(
  verification: Verification,
  link: Link,
): Generator<unknown, StoreAction | undefined> {
  const { email, verificationType, navigation } = verification;
  const registered = yield* waitFor(isEmailAssociated, email);
  // The hide action is returned, not undefined, so that the move to the ticket page counts as a
  // success in verifyProcessFlow.
  if (registered && verificationType === EMAIL_ASSOCIATION) {
    navigation.navigate(STACKS_NAMES.login, { screen: 'TicketIdLogin' });
    return { type: types.HIDE_OVER_APP_LOADER };
  }
  // The open event is looked up only for an unregistered address that came with a ticket number.
  // With a link to a non-private event in the general app, such a person goes on to signIn;
  // without a link they get the popup.
  const isWelcome =
    registered || (verificationType === TICKET_ID_CONFIRMATION && (yield* hasOpenEvent(link)));
  if (isWelcome) return yield* signIn(verification);
  openNoAssociatedEventsPopup(navigation, email);
  return undefined;
}

/**
 * From an address, or an address and a ticket number, to the next page of the sign-in or the
 * person's events. However it ends, nothing is left waiting.
 */
export function* verifyProcessFlow({
  payload,
}: StoreAction<'VERIFY_USER'>): Generator<unknown, void> {
  // The navigation object is taken out before the payload goes to the reducers; the ticket number,
  // if there is one, stays in.
  const { navigation, ...attempt } = payload;
  yield put({ type: types.APP_LEVEL_LOGIN_START });
  yield put({ type: types.APP_LEVEL_LOGIN_ATTEMPT, payload: attempt });
  let next: StoreAction | undefined;
  try {
    const link = yield* readStore(getDeepLinkData);
    trackStart(payload, link);
    next = yield* verify(payload, link);
  } catch (error) {
    const msg = 'Mobile #12 ==> Error thrown when in verify process for email';
    explainFailure(error, msg, payload.email);
  } finally {
    // Success here means that there is a next step, not that somebody is signed in. It is put
    // before that step, so isLoggingIn is already false when the next action arrives.
    yield put({ type: next ? types.APP_LEVEL_LOGIN_SUCCESS : types.APP_LEVEL_LOGIN_FAILED });
  }
  yield put(next ?? { type: types.HIDE_OVER_APP_LOADER });
}
