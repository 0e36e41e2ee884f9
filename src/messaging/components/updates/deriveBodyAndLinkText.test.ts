/*
 * Runs `deriveBodyAndLinkText` over a table of texts with the body and link expected from each:
 * full stops inside names, a missing final stop, a single sentence and an empty text.
 */
import { deriveBodyAndLinkText } from '@/messaging/components/updates/deriveBodyAndLinkText';

test.each([
  ['X invited you to a meeting. See details.', 'X invited you to a meeting', 'See details'],
  [
    'Dr. J. R. Smith of Acme Inc. declined. See details.',
    'Dr. J. R. Smith of Acme Inc. declined',
    'See details',
  ],
  ['X of X.com accepted. See details', 'X of X.com accepted', 'See details'],
  ['X accepted', 'X accepted', ''],
  ['', '', ''],
])('%j says "%s", and offers "%s"', (text, bodyText, linkText) => {
  expect(deriveBodyAndLinkText(text)).toEqual({ bodyText, linkText });
});
