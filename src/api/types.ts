/** What the server grants for an e-mail address on this device, or for a person in an event group. */
export type TokenSet = {
  access_token: string;
  refresh_token?: string;
  [field: string]: unknown;
};

/** The grant of one e-mail address on this device. */
export type VerificationTokens = Pick<TokenSet, 'access_token' | 'refresh_token'>;

/** A person's login to one event group, as the device keeps it. */
export type EventGroupLogin = TokenSet & {
  email: string;
  password: string | null;
  eventGroupId: number | string;
  /** When this record was last written, in ms. */
  auth_date: number;
};
