import type { TokenSet } from '@/api/records/tokens';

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
