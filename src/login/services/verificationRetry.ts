import { askForGrant, signInAs } from '@/api/credentials';
import { goToMyEvents } from '@/events/actions';
import type { RootNavigation } from '@/foundation/navigation/types';
import { closePopup } from '@/foundation/popup/actions';
import { SHOW_VERIFY_SPINNER } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

const RETRIES = 200;
/** Milliseconds before the second attempt. Each later pause is longer by the factor. */
const FIRST_PAUSE = 300;
const SLOWING = 1.2;

let timer: ReturnType<typeof setTimeout> | undefined;
/** Changes with every start and stop, so that an answer that comes too late signs nobody in. */
let round = 0;

export function stopVerificationRetry() {
  round += 1;
  clearTimeout(timer);
}

/** Asks for the device's grant until the person has confirmed the mail, on whatever device. */
export const retryVerification =
  (navigation: RootNavigation, email: string): AsyncAction =>
  (dispatch) => {
    stopVerificationRetry();
    const thisRound = round;

    async function attempt(retries: number, pause: number) {
      try {
        const tokens = await askForGrant(email);
        if (!tokens || round !== thisRound) return;
        await signInAs(email, tokens);
        dispatch(closePopup()); // it asks whether the mail has come
        dispatch({ type: SHOW_VERIFY_SPINNER });
        dispatch(goToMyEvents(navigation));
      } catch {
        // Refused until the mail is confirmed.
        if (retries === 0 || round !== thisRound) return;
        timer = setTimeout(() => attempt(retries - 1, pause * SLOWING), pause);
      }
    }
    attempt(RETRIES, FIRST_PAUSE);
  };
