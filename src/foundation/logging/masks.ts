/** What signs a person in, or says who they are, by the names that it has in queries and records. */
export const SECRET_NAMES = [
  'access_token',
  'refresh_token',
  'token',
  'magicLinkToken',
  'tarvoloRefreshToken',
  'voteToken',
  'x-qz-vote-id',
  'password',
  'username',
  'email',
  'emailAddress',
  'emails',
  'primaryEmail',
  'ticketId',
];
const isSecret = (name: string) => SECRET_NAMES.includes(name);
const MASK = '***';

/** An address whose query tells no secret. */
export const maskAddress = (address = '') =>
  address.replace(/([?&])([^=&#]+)=[^&#]*/g, (pair, sign, key) =>
    isSecret(key) ? `${sign}${key}=${MASK}` : pair,
  );

/** A copy of a record in which no secret stands, however deep. */
export const maskSecrets = <Value>(value: Value): Value =>
  value === undefined
    ? value
    : JSON.parse(JSON.stringify(value, (key, part) => (isSecret(key) ? MASK : part)));
