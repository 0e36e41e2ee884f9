import type { GroupSettings } from '@/api/records/eventGroups';
import { sideMenu } from '@/foundation/texts';
import { device } from '@/platform/device';
import type { Mail } from '@/platform/mailComposer/types';

export type Sender = {
  [Item in 'firstName' | 'lastName' | 'title' | 'company']?: string | null;
};

/** A mail to the organiser that only lacks the person's own words. */
export function feedbackMail(sender: Sender, group: Partial<GroupSettings>): Mail {
  const { emailFeedbackTo: to, emailFeedbackBcc: bcc, appName } = group;
  const { firstName, lastName, title, company } = sender;
  const { readableVersion, model, systemName } = device;
  // Whatever is missing is joined as an empty text.
  const body = [
    '',
    '',
    '',
    sideMenu.best,
    '',
    [firstName, lastName].join(' '),
    title,
    company,
    '',
    '---------',
    [appName, `v.${readableVersion}`, model, systemName].join(', '),
  ].join('\n');
  return { to, subject: sideMenu.shareMyFeedback, body, ...(bcc && bcc !== to && { bcc }) };
}
