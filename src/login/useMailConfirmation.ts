/*
 * Runs the page that waits for a mail to be confirmed. From mounting to unmounting it asks for the
 * grant through retryVerification, and asks again when the app becomes active; askNow is the same
 * question put by hand. When askNow gets no tokens it opens a popup that is handed resend.
 */
import { useCallback, useEffect, useState } from 'react';
import { askForGrant, signInAs } from '@/api/credentials';
import { requestDeviceVerification } from '@/api/endpoints/devices';
import { goToMyEvents, hideVerifySpinner } from '@/events/actions';
import { networkValidator } from '@/foundation/connection/connectivity';
import { onError } from '@/foundation/errors/onError';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import { getSaltedPassword } from '@/foundation/identity/deviceIdentity';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import type { RootNavigation } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { openResendPopup } from '@/login/popups/actions';
import { submittedEmailSelector } from '@/login/selectors';
import { retryVerification, stopVerificationRetry } from '@/login/services/verificationRetry';

/** Goes on by itself as soon as the person has confirmed their mail, on whatever device. */
export function useMailConfirmation(navigation: RootNavigation) {
  const dispatch = useStoreDispatch();
  const { isFocused } = useScreenNavigation();
  const submitted = useStoreSelector(submittedEmailSelector);
  const [email] = useState(submitted); // a link may name another one meanwhile
  const [isAsking, setIsAsking] = useState(false);
  const [hasResent, setHasResent] = useState(false);

  // The effect below depends on this function. It stays the same between renders because the
  // address is fixed; otherwise the asking would be stopped and started again each time.
  const keepAsking = useCallback(() => {
    dispatch(retryVerification(navigation, email));
  }, [dispatch, navigation, email]);

  useEffect(() => {
    dispatch(hideVerifySpinner());
    keepAsking();
    return stopVerificationRetry;
  }, [dispatch, keepAsking]);

  // The pauses grow. Whoever comes back from their mail is not to wait for the end of one.
  useOnActiveAppCallback(keepAsking);

  async function resend() {
    try {
      const { status } = await requestDeviceVerification(email, getSaltedPassword(email));
      // Only 201 counts as sent. An answer of 200, say, is thrown into the catch below and ends in
      // the same toast as a failed request.
      if (status !== 201) throw new Error(`The resend was answered with ${status}`);
      setHasResent(true);
    } catch (error) {
      onError({ error, msg: 'Mobile => Failed to resend registerDevice request' });
      showToast(errors.generalError);
    }
  }

  async function askNow() {
    if (isAsking) return;
    setIsAsking(true);
    // A rejection is caught here, so isAsking is reset below in that case too.
    const tokens = await askForGrant(email).catch((error) =>
      onError({ error, msg: "Can't manually verify user" }),
    );
    setIsAsking(false);
    // This comes before the tokens are looked at, so somebody who has left is neither signed in
    // nor shown a popup.
    if (!isFocused()) return; // the person has gone back meanwhile
    if (!tokens) return openResendPopup(resend);
    // The repeated asking ends before the sign-in starts, so that the two don't both carry it out.
    stopVerificationRetry();
    await signInAs(email, tokens);
    dispatch(goToMyEvents(navigation));
  }

  return { email, isAsking, hasResent, askNow: () => networkValidator(askNow) };
}
