/*
 * Watches the store for a refused verification token, takes the mark back and then reads the
 * stored email. Only when none is left does the person see the login page and a toast.
 */
import { useEffect } from 'react';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { toggleVerificationTokenValidity } from '@/login/actions';

/** Leads to the login page when a refused grant has signed the person out. Not every one does. */
export function useRefusedLogin(navigation: RootNavigation) {
  const dispatch = useStoreDispatch();
  const isRefused = useStoreSelector((state) => state.appLevelLogin.isInvalidVerificationToken);

  useEffect(() => {
    if (!isRefused) return;
    // Without this, a second refusal would change nothing in the store and the effect would not
    // run.
    dispatch(toggleVerificationTokenValidity(false));
    getCurrentEmail().then((email) => {
      if (email) return;
      goToLogin(navigation);
      showToast(errors.loginFailed);
    });
  }, [isRefused, dispatch, navigation]);
}
