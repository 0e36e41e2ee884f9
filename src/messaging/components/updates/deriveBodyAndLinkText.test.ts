import { deriveBodyAndLinkText } from '@/messaging/components/updates/deriveBodyAndLinkText';

test.each([
  ['X invited you to a meeting. See details.', 'X invited you to a meeting', 'See details'],
  ['Dr. X invited you. See details.', 'Dr. X invited you', 'See details'],
  ['A. B. C. D.', 'A. B', 'C'],
  ['X accepted', 'X accepted', ''],
  ['', '', ''],
])('%j says "%s", and offers "%s"', (text, bodyText, linkText) => {
  expect(deriveBodyAndLinkText(text)).toEqual({ bodyText, linkText });
});
