/*
 * Writes the message into a mailto link and sends the browser there.
 */
import type { ComposeMail } from './types';

export const composeMail: ComposeMail = async ({ to = '', ...fields }) => {
  // Empty fields are left out. A body of "a\nb" becomes "body=a%0D%0Ab", the line break that mail
  // links use.
  const query = Object.entries(fields)
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(value.replace(/\n/g, '\r\n'))}`);
  const address = encodeURIComponent(to).replace('%40', '@');
  window.location.assign(`mailto:${address}?${query.join('&')}`);
};
