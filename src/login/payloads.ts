import type { DeepLinkQuery } from '@/foundation/deepLink/types';
import type { RootNavigation } from '@/foundation/navigation/types';
import type { LoginAttempt, Verification } from '@/login/types';

export type LoginPayloads = {
  // These start flows.
  VERIFY_USER: Verification;
  COMPLETE_VERIFY_USER: {
    DLParams: DeepLinkQuery;
    navigation: RootNavigation;
    /** Whoever is signed in has asked for it themselves. */
    mayReplace?: boolean;
  };
  HANDLE_GO_TO_EVENT_DEEP_LINK: {
    navigation: RootNavigation;
    currentRoute: string | undefined;
    linkData: DeepLinkQuery;
    /** Whoever is signed in has agreed to give way. */
    mayReplace?: boolean;
  };

  APP_LEVEL_LOGIN_ATTEMPT: Omit<LoginAttempt, 'time'>;
  APP_LEVEL_LOGIN_START: undefined;
  APP_LEVEL_LOGIN_SUCCESS: undefined;
  APP_LEVEL_LOGIN_FAILED: undefined;
  TICKET_LOGIN_MISSMATCH: undefined;
  CLEAR_TICKET_LOGIN_MISSMATCH: undefined;
  TOGGLE_VERIFICATION_TOKEN_VALIDITY: { isInvalidVerificationToken: boolean };
  SET_PRIMARY_EMAIL: string;
  SET_TICKET_NUMBER: string;
  USER_AUTHENTICATED: undefined;
  /** The address with which the person at the device signs in. */
  SET_CURRENT_EMAIL: string;
};
