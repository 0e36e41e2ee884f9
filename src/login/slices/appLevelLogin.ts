import {
  SET_PRIMARY_EMAIL,
  SET_TICKET_NUMBER,
  TOGGLE_VERIFICATION_TOKEN_VALIDITY,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import type { AppLevelLoginState } from '@/login/types';

const initialState: AppLevelLoginState = {
  appLevelEmail: '',
  appLevelTicketId: '',
  isLoggingIn: false,
  ticketLoginFailed: false,
  isInvalidVerificationToken: false,
};

export function appLevelLoginReducer(
  state = initialState,
  action: StoreAction,
): AppLevelLoginState {
  switch (action.type) {
    case TOGGLE_VERIFICATION_TOKEN_VALIDITY:
      return { ...state, isInvalidVerificationToken: action.isInvalidVerificationToken };
    case SET_PRIMARY_EMAIL:
      return { ...state, appLevelEmail: action.email };
    case SET_TICKET_NUMBER:
      return { ...state, appLevelTicketId: action.ticketNumber };
    default:
      return state;
  }
}
