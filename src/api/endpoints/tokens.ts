import { tidied } from '@/api/answers';
import { loginInstance } from '@/api/clients';
import { TokenSet } from '@/api/records/tokens';

type Grant =
  | { grant_type: 'device'; username: string; password: string }
  | { grant_type: 'user_event_group'; event_group: number | string; access_token: string }
  | { grant_type: 'refresh_token'; refresh_token: string };

/** All tokens come from this one address. The body is empty; everything stands in the query. */
export const requestTokens = (grant: Grant) =>
  loginInstance.post<unknown>('/oauth/token', '', { params: grant });

/** The person's login to a group, in exchange for the grant of their address. */
export const requestGroupTokens = (event_group: number | string, { access_token }: TokenSet) =>
  requestTokens({ grant_type: 'user_event_group', event_group, access_token });

/** Nothing, where the body of such an answer holds no token. */
export const readTokens = (body: unknown) => tidied(TokenSet, body);
