import type { TokenKind, Tokens } from '../services/tokens';
import type { Query } from './paths';

export type CallRecord = {
  method: string;
  path: string;
  query: Query;
  body: unknown;
  token: TokenKind | 'basic' | 'none' | 'unknown';
  /** null while the call is not answered, or when the connection was cut. */
  status: number | null;
  /** Milliseconds since 1970. */
  time: number;
};

const SECRETS = new Set([
  'access_token',
  'refresh_token',
  'token',
  'password',
  'magicLinkToken',
  'tarvoloRefreshToken',
  'authorization',
]);
/** A token of this platform inside a longer text, such as the message of an error. */
const TOKEN = /eyJ[\w-]{20,}\.[\w-]+/g;

export function masked<T>(value: T): T {
  if (value === undefined) return value;
  const text = JSON.stringify(value, (key, inner) => {
    if (SECRETS.has(key)) return '***';
    return typeof inner === 'string' ? inner.replace(TOKEN, '***') : inner;
  });
  return JSON.parse(text);
}

export function tokenKind(authorization: string | undefined, tokens: Tokens): CallRecord['token'] {
  if (!authorization) return 'none';
  const [scheme, value = ''] = authorization.split(' ');
  return scheme.toLowerCase() === 'basic' ? 'basic' : (tokens.kindOf(value) ?? 'unknown');
}
