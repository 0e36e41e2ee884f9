/*
 * Holds what the sign-in pages share: the typed address and ticket number, the address being
 * tried, and how the try goes. A run passes through start, attempt, then success or failure, and
 * isLoggingIn is true only between the first and the last.
 */
import {
  APP_LEVEL_LOGIN_ATTEMPT,
  APP_LEVEL_LOGIN_FAILED,
  APP_LEVEL_LOGIN_START,
  APP_LEVEL_LOGIN_SUCCESS,
  CLEAR_TICKET_LOGIN_MISSMATCH,
  SET_PRIMARY_EMAIL,
  SET_TICKET_NUMBER,
  TICKET_LOGIN_MISSMATCH,
  TOGGLE_VERIFICATION_TOKEN_VALIDITY,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import type { AppLevelLoginState } from '@/login/types';

/**
 * loggingInFailed is left out, so it is undefined until a first run starts.
 */
const initialState: AppLevelLoginState = {
  appLevelEmail: '',
  appLevelTicketId: '',
  submittedEmail: '',
  isLoggingIn: false,
  ticketLoginFailed: false,
  isInvalidVerificationToken: false,
};

export function appLevelLoginReducer(
  state = initialState,
  { type, payload }: StoreAction,
): AppLevelLoginState {
  switch (type) {
    case APP_LEVEL_LOGIN_START:
      return { ...state, isLoggingIn: true, loggingInFailed: false };
    // The payload carries the whole attempt, but only its address is kept here.
    case APP_LEVEL_LOGIN_ATTEMPT:
      return { ...state, submittedEmail: payload.email };
    case APP_LEVEL_LOGIN_SUCCESS:
      return { ...state, isLoggingIn: false, loggingInFailed: false };
    case APP_LEVEL_LOGIN_FAILED:
      return { ...state, isLoggingIn: false, loggingInFailed: true };
    // This flag changes only through this action and its clearing one; a new start leaves it as it
    // was.
    case TICKET_LOGIN_MISSMATCH:
      return { ...state, ticketLoginFailed: true };
    case CLEAR_TICKET_LOGIN_MISSMATCH:
      return { ...state, ticketLoginFailed: false };
    case TOGGLE_VERIFICATION_TOKEN_VALIDITY:
      return { ...state, isInvalidVerificationToken: payload.isInvalidVerificationToken };
    case SET_PRIMARY_EMAIL:
      return { ...state, appLevelEmail: payload };
    case SET_TICKET_NUMBER:
      return { ...state, appLevelTicketId: payload };
    default:
      return state;
  }
}
