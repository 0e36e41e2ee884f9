import type { RootNavigation } from '@/foundation/navigation/types';

export type VerificationType =
  'EMAIL_CONFIRMATION' | 'EMAIL_ASSOCIATION' | 'TICKET_ID_CONFIRMATION';

/** A sign-in under way. */
export type Verification = {
  email: string;
  verificationType: VerificationType;
  ticketId?: string;
  navigation: RootNavigation;
};

/** One attempt to sign in, for the support mail of somebody who can't. */
export type LoginAttempt = {
  /** A UTC date text. */
  time: string;
  verificationType: VerificationType;
  email: string;
  ticketId?: string;
};

/** What was typed to sign in, and how that goes. */
export type AppLevelLoginState = {
  appLevelEmail: string;
  appLevelTicketId: string;
  /** The address with which somebody is on their way in, whatever stands in the field by now. */
  submittedEmail: string;
  isLoggingIn: boolean;
  loggingInFailed?: boolean;
  ticketLoginFailed: boolean;
  /** The server refused the device's own sign-in grant. */
  isInvalidVerificationToken: boolean;
};
