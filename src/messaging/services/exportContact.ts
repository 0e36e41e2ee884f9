import { onError } from '@/foundation/errors/onError';
import { addContact } from '@/platform/contacts';
import type { NewContact } from '@/platform/contacts/types';

const report = (error: unknown) => onError({ error });

/** Offers to add somebody to the device's contacts. */
export const handleExportContact = (contact: NewContact) =>
  addContact(contact, report).catch(report);
