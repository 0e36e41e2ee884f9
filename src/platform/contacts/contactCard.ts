import type { NewContact } from './types';

/** What has a meaning of its own in a contact card. */
const plain = (text = '') => text.replace(/[\\,;]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

/** A contact as address books exchange it, by RFC 2426. */
export function contactCard({ firstName, lastName, phone, email, image }: NewContact) {
  const lines = [
    'BEGIN:VCARD',
    'VERSION:3.0',
    `N:${plain(lastName)};${plain(firstName)};;;`,
    `FN:${plain([firstName, lastName].filter(Boolean).join(' '))}`,
    email && `EMAIL;TYPE=WORK:${plain(email)}`,
    phone && `TEL;TYPE=CELL:${plain(phone)}`,
    image && `PHOTO;VALUE=URI:${plain(image)}`,
    'END:VCARD',
  ];
  return `${lines.filter(Boolean).join('\r\n')}\r\n`;
}
