import { maybe, token } from '@/api/answers';
import * as v from '@/api/valibot';

const TokenFields = v.looseObject({ access_token: token, refresh_token: maybe(token) });
export type TokenSet = v.InferOutput<typeof TokenFields>;

/**
 * What the server grants for an e-mail address on this device, or for a person in an event group.
 * It is laid over the stored one, so a refresh token that is none leaves no trace.
 */
export const TokenSet = v.pipe(
  TokenFields,
  v.transform(
    ({ refresh_token, ...others }): TokenSet =>
      refresh_token ? { ...others, refresh_token } : others,
  ),
);
