import { handOverFile } from '@/platform/handOverFile';
import { contactCard } from './contactCard';
import type { AddContact } from './types';

export const addContact: AddContact = async (contact) => {
  const name = 'contact.vcf';
  handOverFile(new File([contactCard(contact)], name, { type: 'text/vcard' }), { download: name });
};
