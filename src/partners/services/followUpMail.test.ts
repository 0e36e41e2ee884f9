/*
 * Checks the whole mail, line by line, for a sender who is only partly known.
 */
import { followUpMail } from '@/partners/services/followUpMail';

test('a partner is asked for more, with what is known of the person', () => {
  const partner = { id: 1, 'company-name': 'Klods', email: 'hello@klods.example' };
  // Without a last name or title, the name line is just "Anna" and the company follows directly,
  // with no gap for the title.
  const mail = followUpMail(partner, 'Longwave', { firstName: 'Anna', company: 'Norr' });
  expect(mail).toEqual({
    to: 'hello@klods.example',
    subject: 'Request Follow-Up (Longwave)',
    body: [
      'Hello Klods team',
      '',
      'I came across your company on Longwave and I would like to receive more information. Please find my contact information below.',
      '',
      'Best,',
      '',
      'Anna',
      'Norr',
    ].join('\n'),
  });
});
