/*
 * Keeps a list of sign-in attempts and strips their ticket numbers once somebody gets to their
 * events. An attempt is entered when it begins, before its result is known, so successful ones are
 * listed too.
 */
import { APP_LEVEL_LOGIN_ATTEMPT, AUTHORIZE_TO_MY_EVENTS } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import type { LoginAttempt } from '@/login/types';

/** Newest first. */
type FailedLoginAttemptsState = { failedLoginAttempts: LoginAttempt[] };

const initialState: FailedLoginAttemptsState = { failedLoginAttempts: [] };

export function failedLoginAttemptsReducer(
  state = initialState,
  { type, payload }: StoreAction,
): FailedLoginAttemptsState {
  const { failedLoginAttempts: attempts } = state;
  switch (type) {
    case APP_LEVEL_LOGIN_ATTEMPT:
      // The new entry goes in front, which keeps the order of the list.
      return { failedLoginAttempts: [{ time: new Date().toUTCString(), ...payload }, ...attempts] };
    case AUTHORIZE_TO_MY_EVENTS:
      // Whoever reads them later, in a mail to the support team, could sign in with them.
      if (!attempts.some(({ ticketId }) => ticketId)) return state;
      // The entries are copied without the number; time, address and verification type remain.
      return { failedLoginAttempts: attempts.map(({ ticketId: _, ...attempt }) => attempt) };
    default:
      return state;
  }
}
