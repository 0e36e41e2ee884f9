/*
 * Hands over a contact card as a file instead of opening a form. A picture stays an address in the
 * card, so none is loaded here.
 */
import { saveFile } from '@/platform/handOverFile';
import { contactCard } from './contactCard';
import type { AddContact } from './types';

export const addContact: AddContact = async (contact) => {
  const name = 'contact.vcf';
  saveFile(new File([contactCard(contact)], name, { type: 'text/vcard' }));
};
