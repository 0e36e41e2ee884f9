import { onError } from '@/foundation/errors/onError';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import { files } from '@/platform/files';

type Contact = {
  firstName?: string;
  lastName?: string;
  phone?: string;
  email?: string;
  /** Address of a picture. */
  image?: string;
};

/** What has a meaning of its own in a contact card. */
const plain = (text = '') => text.replace(/[\\,;]/g, '\\$&').replace(/\r?\n/g, '\\n');

export function toContactCard({ firstName, lastName, phone, email, image }: Contact) {
  const lines = [
    'BEGIN:VCARD',
    'VERSION:3.0',
    `N:${plain(lastName)};${plain(firstName)};;;`,
    `FN:${plain(concatFirstAndLastNames(firstName, lastName))}`,
    email && `EMAIL;TYPE=WORK:${plain(email)}`,
    phone && `TEL;TYPE=CELL:${plain(phone)}`,
    image && `PHOTO;VALUE=URI:${plain(image)}`,
    'END:VCARD',
  ];
  return `${lines.filter(Boolean).join('\r\n')}\r\n`;
}

/** Hands somebody's contact card to the device, which offers to add it to the contacts. */
export async function handleExportContact(contact: Contact) {
  try {
    const card = files.write('tarvAttachment_contact.vcf', toContactCard(contact), 'text/vcard');
    await files.open(card);
  } catch (error) {
    onError({ error });
  }
}
