/*
 * Renders the platform's mails as a page on which a sign-in can be confirmed by its link. The page
 * carries the number of mails it was made with, and its script reloads it once the list has grown
 * beyond that.
 */
import { html } from 'hono/html';
import { page } from '../http/page';
import type { Mail } from '../world/types';

/**
 * Uses the time zone of the machine that runs the platform, not that of the browser.
 */
const time = new Intl.DateTimeFormat('en-GB', { hour: '2-digit', minute: '2-digit' });

const letter = ({ address, device, created, webLink, appLink }: Mail) => html`
  <article>
    <header>
      <span class="face" aria-hidden="true">T</span>
      <p><strong>Tarvolo</strong><br /><small>to ${address}</small></p>
      <time>${time.format(created)}</time>
    </header>
    <h2>Confirm your sign-in</h2>
    <p>Somebody, hopefully you, wants to sign in as ${address} on the device “${device}”.</p>
    <a class="button" href="${webLink}">Yes, sign me in</a>
    <p><small>On a phone: <a href="${appLink}">open the app</a></small></p>
  </article>
`;

const empty = html`
  <article>
    <h2>No mail yet</h2>
    <p>Sign in to the app with an e-mail address. Its confirmation mail appears here.</p>
  </article>
`;

/** Shows new mail by itself. */
const refresh = (count: number) => html`
  <script>
    setInterval(async () => {
      const mails = await fetch('/_test/mails').then((answer) => answer.json(), () => []);
      if (mails.length > ${count}) location.reload();
    }, 1500);
  </script>
`;

/**
 * `toReversed` makes a copy. The array is the world's own, and reversing it in place would turn
 * its order at each view.
 */
export const mailboxPage = (mails: Mail[]) =>
  page(
    'Mailbox',
    html`
      <h1>Mailbox</h1>
      <p class="soft">The platform’s mails end up here, whoever they are for.</p>
      ${mails.length ? mails.toReversed().map(letter) : empty} ${refresh(mails.length)}
    `,
  );
