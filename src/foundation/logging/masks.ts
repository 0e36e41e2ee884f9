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

/** The call for a seat names the ticket in its path. */
export const TICKET_IN_PATH = '/register/';
const TICKET = new RegExp(`${TICKET_IN_PATH}[^/?#]+`);
const MAIL_ADDRESS = /[^\s/"]+@[^\s/"]+/g;

/** An address that tells no secret. */
export const maskAddress = (address = '') =>
  address
    .replace(TICKET, TICKET_IN_PATH + MASK)
    .replace(/([?&])([^=&#]+)=[^&#]*/g, (pair, sign, key) =>
      isSecret(key) ? `${sign}${key}=${MASK}` : pair,
    );

function maskPart(name: string, part: unknown) {
  if (isSecret(name)) return MASK;
  return typeof part === 'string' ? part.replace(MAIL_ADDRESS, MASK) : part;
}

/** A copy of a record in which no secret stands, however deep. */
export const maskSecrets = <Value>(value: Value): Value =>
  value === undefined ? value : JSON.parse(JSON.stringify(value, maskPart));
