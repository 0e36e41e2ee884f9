import { handOver } from '@/platform/handOver';
import { contactCard } from './contactCard';
import type { AddContact } from './types';

export const addContact: AddContact = async (contact) => {
  const name = 'contact.vcf';
  handOver(new File([contactCard(contact)], name, { type: 'text/vcard' }), { download: name });
};
