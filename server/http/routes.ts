import { environment } from '../../builds/general.json';
import type { Token, TokenKind, Tokens } from '../services/tokens';
import { Answer } from './answer';
import type { Call } from './call';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
type Run<Body> = (call: Call<Body>) => unknown;

/**
 * Who may call:
 * - `open`: anybody; no header is looked at
 * - `basic`: the app itself, by its client secret
 * - a list of token kinds: a person who signed in
 */
export type Access = 'open' | 'basic' | TokenKind[];
export type Route = { access: Access; run: Run<never> };
/** Fixed paths stand before those with an id, or the id would swallow them. */
export type Routes = Partial<Record<`${Method} /${string}`, Route>>;

export const by =
  (access: Access) =>
  <Body = unknown>(run: Run<Body>): Route => ({ access, run });

export const open = by('open');
export const basic = by('basic');
/** Signed in with an address on a device. */
export const device = by(['device']);
/** Signed in to an event group. */
export const group = by(['group']);
export const deviceOrGroup = by(['device', 'group']);

const appCredentials = Buffer.from(`tarvolo:${environment.clientSecret}`).toString('base64');

/** Refuses who may not call. Gives the token of a person who signed in. */
export function admit(access: Access, tokens: Tokens, authorization = ''): Token | undefined {
  if (access === 'open') return undefined;
  if (access === 'basic') {
    if (authorization === `Basic ${appCredentials}`) return undefined;
    throw new Answer(403, { error: 'unauthorized_client' });
  }
  const token = tokens.read(authorization.replace(/^Bearer /i, ''), ...access);
  if (!token) throw new Answer(401, { error: 'invalid_token' });
  return token;
}
