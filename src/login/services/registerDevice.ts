/*
 * Registers the device for an address and returns the action that should follow, or undefined once
 * a failure has been explained. A ticket number goes straight on to completeVerify, while the mail
 * way opens the page that waits for the confirmation. Failures of either way meet in one catch,
 * which tells a ticket that doesn't fit the address from everything else.
 */
import { getSignedInEmail, setCurrentEmail } from '@/api/credentials';
import {
  requestDeviceByTicketVerification,
  requestDeviceVerification,
} from '@/api/endpoints/devices';
import { isTicketMismatch } from '@/api/refusals';
import { TICKET_ID_CONFIRMATION } from '@/foundation/constants';
import { getSaltedPassword } from '@/foundation/identity/deviceIdentity';
import { sendLog } from '@/foundation/logging/clientLog';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import { HIDE_OVER_APP_LOADER, TICKET_LOGIN_MISSMATCH } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { put, waitFor } from '@/foundation/store/waitFor';
import { login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { completeVerify } from '@/login/actions';
import {
  openBuyerHasUnassignedTicketsPopup,
  openEmailTicketVerificationMismatchPopup,
} from '@/login/popups/actions';
import type { Verification } from '@/login/types';

type Refusal = { buyerHasUnassignedTickets?: true };

/** Tells the person that they are not in, and why where that is known. */
export function explainFailure(error: unknown, msg: string, email: string) {
  // The toast comes in both cases. A buyer with unassigned tickets gets a popup on top and no log
  // entry; other errors are logged.
  showToast(login.loginFailed);
  if ((error as Refusal).buyerHasUnassignedTickets) openBuyerHasUnassignedTicketsPopup(email);
  else sendLog({ msg, email, error });
}

/**
 * Makes this device known to the server: with a ticket number at once, else by a mail that the
 * person has to confirm.
 */
export function* registerDevice(
  verification: Verification,
): Generator<unknown, StoreAction | undefined> {
  const { email, verificationType, ticketId = '', navigation } = verification;
  const isByTicket = verificationType === TICKET_ID_CONFIRMATION;
  try {
    const secret = getSaltedPassword(email);
    const { status } = yield* isByTicket
      ? waitFor(requestDeviceByTicketVerification, email, secret, ticketId)
      : waitFor(requestDeviceVerification, email, secret);
    // Even another success counts as failure: a 200 throws here and ends in the catch below with
    // the toast.
    if (status !== 201) throw new Error(`The device registration was answered with ${status}`);
    // No token exists on this way, and complete accepts that for this verification type. The last
    // argument lets the ticket replace whoever is signed in without asking.
    if (isByTicket) return completeVerify({ email, verificationType }, navigation, true);

    // Whoever is signed in stays so until the mail is confirmed.
    if (!(yield* waitFor(getSignedInEmail))) yield* waitFor(setCurrentEmail, email);
    navigation.navigate(STACKS_NAMES.login, { screen: 'AlmostFinished' });
    // The loader has to go here, as nothing further runs until the mail is confirmed.
    return { type: HIDE_OVER_APP_LOADER };
  } catch (error) {
    // A mismatch opens its popup without the general toast, so the person gets one explanation,
    // not two.
    if (isTicketMismatch(error)) {
      const msg = `Mobile #TicketId ==> Error ticket and email missmatch - ${email}`;
      sendLog({ msg, email, error });
      openEmailTicketVerificationMismatchPopup(navigation, email, ticketId);
      yield put({ type: TICKET_LOGIN_MISSMATCH });
    } else {
      const msg = 'Mobile #12 ==> Error thrown request verification failed for email';
      explainFailure(error, msg, email);
    }
    return undefined;
  }
}
