/*
 * Levers around signing in a device: they show the mails as data or as a page, confirm or forget
 * devices and expire tokens. Confirming here replaces the link in the mail, which is how
 * `testClient` signs in.
 */
import { Answer, need } from '../http/answer';
import { open, type Routes } from '../http/routes';
import { confirmDevices, forgetDevices } from '../services/devices';
import type { TokenKind } from '../services/tokens';
import { mailboxPage } from './mailboxPage';

export const devices: Routes = {
  'GET /_test/mails': open(({ world }) => world.mails),

  'GET /_test/mailbox': open(({ world }) => mailboxPage(world.mails)),

  'POST /_test/devices/confirm': open<{ email: string; always?: boolean }>(
    ({ platform, world, body }) => {
      need(body, 'email');
      const { email, always } = body;
      if (always) platform.trusted.add(email.toLowerCase());
      return { confirmed: confirmDevices(world, email) };
    },
  ),

  'POST /_test/devices/forget': open<{ email: string }>(({ platform, body }) => {
    need(body, 'email');
    forgetDevices(platform, body.email);
    return {};
  }),

  'POST /_test/tokens/expire': open<{ email?: string; kind: TokenKind }>(
    ({ platform, body: { email, kind } }) => {
      // The type of the body is not checked at run time. An unknown kind would be recorded, match
      // no token and still be answered as a success.
      if (!['device', 'group', 'refresh', 'chat'].includes(kind)) {
        throw new Answer(400, { error: 'The kind is "device", "group", "refresh" or "chat".' });
      }
      platform.tokens.expire(kind, email);
      return {};
    },
  ),
};
