import { sideMenu } from '@/foundation/texts';
import type { GroupSettings } from '@/foundation/theme/types';
import { device } from '@/platform/device';
import type { Mail } from '@/platform/mailComposer/types';

export type Sender = { firstName?: string; lastName?: string; title?: string; company?: string };

/** A mail to the organiser that only lacks the person's own words. */
export function feedbackMail(sender: Sender, group: GroupSettings): Mail {
  const { emailFeedbackTo: to, emailFeedbackBcc: bcc, appName = '' } = group;
  const { firstName = '', lastName = '', title = '', company = '' } = sender;
  const body = [
    '',
    '',
    '',
    sideMenu.best,
    '',
    `${firstName} ${lastName}`,
    title,
    company,
    '',
    '---------',
    `${appName}, v.${device.readableVersion}, ${device.model}, ${device.systemName}`,
  ].join('\n');
  return { to, subject: sideMenu.shareMyFeedback, body, ...(bcc && bcc !== to && { bcc }) };
}
