export type VerificationType =
  'EMAIL_CONFIRMATION' | 'EMAIL_ASSOCIATION' | 'TICKET_ID_CONFIRMATION';

/** One attempt to sign in, for the support mail of somebody who can't. */
export type LoginAttempt = {
  /** A UTC date text. */
  time: string;
  verificationType: VerificationType;
  email: string;
  ticketId?: string;
};

/** State of the sign-in forms. */
export type AppLevelLoginState = {
  appLevelEmail: string;
  appLevelTicketId: string;
  isLoggingIn: boolean;
  loggingInFailed?: boolean;
  ticketLoginFailed: boolean;
  /** The server refused the device's own sign-in grant. */
  isInvalidVerificationToken: boolean;
};
