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
  const [last, ...earlier] = state.failedLoginAttempts;
  switch (type) {
    case APP_LEVEL_LOGIN_ATTEMPT: {
      const attempt: LoginAttempt = { time: new Date().toUTCString(), ...payload };
      const { failedLoginAttempts } = last?.hasLedIn ? initialState : state;
      return { failedLoginAttempts: [attempt, ...failedLoginAttempts] };
    }
    case AUTHORIZE_TO_MY_EVENTS:
      if (!last || last.hasLedIn) return state;
      return { failedLoginAttempts: [{ ...last, hasLedIn: true }, ...earlier] };
    default:
      return state;
  }
}
