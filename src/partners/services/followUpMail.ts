/*
 * Puts together the address, subject and plain text of a mail to a partner; sending it is left to
 * the caller.
 */
import { partnersStrings as texts } from '@/foundation/texts';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import type { Partner } from '@/partners/types';

type Sender = { firstName?: string; lastName?: string; title?: string; company?: string };

/** Asks a partner for more, with the person's details below. */
export function followUpMail(partner: Partner, eventName: string, sender: Sender) {
  const { firstName, lastName, title, company } = sender;
  // Empty strings become blank lines when joined. A missing title or company is filtered out
  // instead, so that it leaves no gap in the signature.
  const lines = [
    `${texts.hello} ${partner['company-name'] ?? ''} ${texts.team}`,
    '',
    `${texts.cameAcross} ${eventName} ${texts.moreInfo}`,
    '',
    texts.best,
    '',
    concatFirstAndLastNames(firstName, lastName),
    ...[title, company].filter(Boolean),
  ];
  return {
    to: partner.email,
    subject: `${texts.followUp} (${eventName})`,
    body: lines.join('\n'),
  };
}
