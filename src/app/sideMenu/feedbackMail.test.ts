/*
 * Checks the feedback mail line by line, and when a copy is sent along.
 */
import { feedbackMail, type Sender } from '@/app/sideMenu/feedbackMail';

const group = { appName: 'Tarvolo', emailFeedbackTo: 'to@example.com' };

test.each<[string, Sender, string[]]>([
  [
    'a whole person',
    { firstName: 'Anna', lastName: 'Berg', title: 'Engineer', company: 'Acme' },
    ['Anna Berg', 'Engineer', 'Acme'],
  ],
  [
    'somebody without title and company',
    { firstName: 'Anna', lastName: 'Berg', title: null },
    ['Anna Berg', '', ''],
  ],
  ['somebody without a name', { firstName: null }, [' ', '', '']],
])('the mail of %s keeps its lines', (_, sender, lines) => {
  const { subject, body } = feedbackMail(sender, group);
  expect(subject).toBe('I’d like to share my feedback');
  // Eleven lines are expected whoever writes: five before the sender, three for name, title and
  // company, three after. A missing value must leave its line empty instead of pulling the next
  // one up.
  expect(body?.split('\n')).toEqual([
    ...['', '', '', 'Best,', ''],
    ...lines,
    ...['', '---------', 'Tarvolo, v.2.0.0.1, Pocket 5, iPhone OS'],
  ]);
});

test.each([
  { emailFeedbackBcc: 'copy@example.com', bcc: 'copy@example.com' },
  { emailFeedbackBcc: 'to@example.com', bcc: undefined },
  { emailFeedbackBcc: '', bcc: undefined },
])('with $emailFeedbackBcc in the settings the copy goes to $bcc', ({ emailFeedbackBcc, bcc }) => {
  // A copy to the address that already receives the mail would arrive twice, so no bcc is expected
  // there.
  expect(feedbackMail({}, { ...group, emailFeedbackBcc }).bcc).toBe(bcc);
});
