/*
 * Checks that separators and line breaks inside a contact's texts are escaped, so that none of
 * them begins a field of its own, and that an empty phone leaves no line.
 */
import { contactCard } from './contactCard';

test("a contact's texts stay in their fields", () => {
  const contact = { lastName: 'Lee;Smith, PhD', email: 'a@b.example\r\nTEL:112', phone: '' };
  expect(contactCard(contact).split('\r\n')).toEqual([
    'BEGIN:VCARD',
    'VERSION:3.0',
    'N:Lee\\;Smith\\, PhD;;;;',
    'FN:Lee\\;Smith\\, PhD',
    'EMAIL;TYPE=WORK:a@b.example\\nTEL:112',
    'END:VCARD',
    '',
  ]);
});
