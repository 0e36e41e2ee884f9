import { APP_LEVEL_LOGIN_ATTEMPT } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import type { LoginAttempt } from '@/login/types';

/** Newest first. */
type FailedLoginAttemptsState = { failedLoginAttempts: LoginAttempt[] };

const initialState: FailedLoginAttemptsState = { failedLoginAttempts: [] };

export function failedLoginAttemptsReducer(
  state = initialState,
  { type, payload }: StoreAction,
): FailedLoginAttemptsState {
  if (type !== APP_LEVEL_LOGIN_ATTEMPT) return state;
  const attempt: LoginAttempt = { time: new Date().toUTCString(), ...payload };
  return { failedLoginAttempts: [attempt, ...state.failedLoginAttempts] };
}
