/*
 * Builds the text of the mail to support: questions for the person on top, then a section on what
 * went wrong, the failed attempts and the device. The caller chooses the section from aboutEmail,
 * ABOUT_TICKET or aboutLink and hands it to supportMail.
 */
import { getEventById } from '@/api/endpoints/events';
import type { Event } from '@/api/records/events';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { getDeepLinkEventId } from '@/foundation/deepLink/selectors';
import { onError } from '@/foundation/errors/onError';
import { getHashedDeviceId } from '@/foundation/identity/deviceIdentity';
import { getStore } from '@/foundation/store/storeHandle';
import { login } from '@/foundation/texts';
import type { CantLoginReason } from '@/login/popups/bodies';
import type { LoginAttempt } from '@/login/types';
import { device } from '@/platform/device';
import type { Mail } from '@/platform/mailComposer/types';

const RULE = '----';

/**
 * Starts with a line break and closes with end, which is the indent unless given: ['a', 'b'] with
 * two spaces becomes "\n  a\n  b\n  ".
 */
const lines = (texts: string[], indent: string, end = indent) =>
  `\n${texts.map((text) => `${indent}${text}\n`).join('')}${end}`;

/**
 * The ticket number is left out when the attempt had none.
 */
const describeAttempt = ({ time, verificationType, email, ticketId }: LoginAttempt) =>
  `time: ${time}, verification type: ${verificationType}, email: ${email}` +
  `${ticketId ? `, ticketId: ${ticketId}` : ''}${RULE}`;

/** What the support team needs, under a question that the person answers. */
export function supportMail(attempts: LoginAttempt[], section: string): Mail {
  const body = lines(
    [
      'Please add the following information so we can help you login to the event app as soon as possible.',
      'Name of event you want to join:',
      '_'.repeat(250),
      RULE,
      'Support Team Internal Info',
      section,
      RULE,
      'Failed Login Attempts',
      RULE,
      attempts.map(describeAttempt).join(''),
      RULE,
      `${AppConfig.appName} v.${device.readableVersion}, ${device.model}, ${device.systemName}, ${getHashedDeviceId()}`,
    ],
    '  ',
  );
  return { to: login.supportEmail, subject: login.supportSubject, body };
}

/**
 * A failed request is reported and gives undefined, so that a missing name can't keep the mail
 * from being written.
 */
async function nameOfEvent(id: string | number) {
  try {
    return (await getEventById(id)).name;
  } catch (error) {
    onError({ error });
    return undefined;
  }
}

/** Also says to which event a link has led the person, if any. */
export async function aboutEmail(reason: CantLoginReason) {
  const store = getStore();
  const eventId = store && getDeepLinkEventId(store.getState());
  // Without a link no request is made. If event 12 can't be loaded, the line reads "No Event,
  // Event ID: 12", which still lets support look it up.
  const event = (eventId && (await nameOfEvent(eventId))) || 'No Event';
  const id = eventId ? `Event ID: ${eventId}` : 'No Event ID';
  return lines(['Email Only mismatch', RULE, `${login[reason]}, ${event}, ${id}`], '    ', '  ');
}

export const ABOUT_TICKET = 'Email And Ticket mismatch';

/**
 * Without an event the label stays and its value is empty.
 */
export const aboutLink = (event?: Event) =>
  lines(['Deep link issue', RULE, `event from deep link: ${event?.name ?? ''}`], '    ');
