/*
 * Builds the HTML pages that the app opens: legal texts, an event, its floor plan, a session, the
 * player and the badge timeline. Handlers take their records from the call, and `page` puts a
 * title and a body together. Values placed in an `html` template are escaped, while nested `html`
 * pieces such as `branding` go in as markup. Buttons on the timeline report to the app through
 * `tell`.
 */
import { html } from 'hono/html';
import { page, tell } from '../http/page';
import { open, type Routes } from '../http/routes';
import { playerPage } from './playerPage';

/**
 * Gives a finished route handler, not a page. The text ends up in a single paragraph and is
 * escaped, so markup in it would show as plain characters.
 */
const legal = (title: string, text: string) =>
  open(() => page(title, html`<h1>${title}</h1><article><p>${text}</p></article>`));

/**
 * The app hands over its colours before the page is there, and again when they change. To a page in
 * a frame it posts them.
 */
const branding = html`
  <script>
    const takeOver = (look) => {
      const { style } = document.documentElement;
      style.colorScheme = look.isDarkMode ? 'dark' : 'light';
      style.setProperty('--page', look.backgroundSkinColor);
      style.setProperty('--card', look.backgroundCardsColor);
      style.setProperty('--text', look.mainTitleColor);
      style.setProperty('--soft', look.mainTextColor);
      style.setProperty('--main', look.mainColor);
      style.setProperty('--on-main', look.buttonTextColor);
    };
    if (window.brandingConfiguration) takeOver(window.brandingConfiguration);
    document.addEventListener('brandingConfigurationChanged', ({ detail }) => takeOver(detail));
    window.addEventListener('message', ({ source, data }) => {
      if (source === window.parent && data?.type === 'brandingConfigurationChanged') takeOver(data.detail);
    });
  </script>
`;

/** Pages that the app opens. */
export const pages: Routes = {
  'GET /end-user-terms-of-service': legal(
    'Terms',
    'This is the local platform. Use it as you like: everything in it is made up.',
  ),
  'GET /privacy': legal(
    'Privacy Policy',
    'What you type into the app stays in the memory of this machine and is gone when the platform stops.',
  ),

  'GET /events/:event': open(({ event: { event } }) =>
    page(
      event.name,
      html`
        <img class="wide" src="${event.coverPhotoUrl}" alt="" />
        <h2>${event.name}</h2>
        <p class="soft">${event.venue.displayAddress || event.location}</p>
        <article>${event.description}</article>
      `,
    ),
  ),

  /** An organiser's own page, as a tab of the event shows it. */
  'GET /events/:event/floor-plan': open(({ world, event: { event } }) =>
    page(
      'Floor Plan',
      html`
        <h1>Find your way</h1>
        <p class="soft">${event.venue.name}</p>
        <a href="${world.address}/pictures/events/${event.id}/map.svg">
          <img class="wide" src="${world.address}/pictures/events/${event.id}/map.svg" alt="Floor plan" />
        </a>
      `,
    ),
  ),

  'GET /agenda/session/:session': open(({ session: { session } }) =>
    page(session.title, html`<h1>${session.title}</h1><article>${session.description}</article>`),
  ),

  'GET /mobile_app/video_play/session/:session': open(
    ({ world, session: { session, eventId } }) => {
      const [first] = session.speakers;
      // The session names its speakers by id only, so the details come from the event's list.
      // Without a speaker, or without a match, this is undefined and the player leaves the
      // portrait out.
      const speaker = world.events[eventId].speakers.find(({ id }) => id === first?.speakerId);
      return playerPage(world.address, session, speaker);
    },
  ),

  /** The badge timeline: whom the person met. */
  'GET /webview/events/:timeline': open(({ world, params }) => {
    // The parameter looks like `tarvolo-12`, as the timeline link in the event routes builds it,
    // and 12 is what remains. Other text becomes NaN and finds no event, which the next line
    // allows for.
    const event = world.events[Number(params.timeline.replace('tarvolo-', ''))];
    // Leaves out the first member and takes up to five more: of the ids 1 to 8 it shows 2 to 6. An
    // unknown event gives an empty list, and the page still offers the badge. Each id taken must
    // have a person in the world.
    const met = (event?.community.members ?? []).slice(1, 6).map((id) => world.people[id].account);
    // The chat and contact buttons read the data attributes of their parent, so they must stay
    // direct children of the article. `dataset` turns `data-first-name` into `firstName`, which is
    // the key the app receives. The badge button hands over a bare address instead of an object.
    return page(
      'Timeline',
      html`
        ${branding} ${tell}
        <h1>People you met</h1>
        ${met.map(
          ({ firstName, lastName, company, primaryEmail, photoUrl }) => html`
            <article
              data-first-name="${firstName}"
              data-last-name="${lastName}"
              data-email="${primaryEmail}"
              data-image="${photoUrl}"
            >
              <strong>${firstName} ${lastName}</strong>
              <p class="soft">${company}</p>
              <button
                class="button"
                onclick="tell({ eventType: 'chatClicked', accountEmail: this.parentElement.dataset.email })"
              >
                Chat
              </button>
              <button
                class="button"
                onclick="tell({ eventType: 'exportContactClicked', ...this.parentElement.dataset })"
              >
                Save contact
              </button>
            </article>
          `,
        )}
        <article>
          <strong>Your badge</strong>
          <p class="soft">To print, should you lose the one around your neck.</p>
          <button class="button" onclick="tell('${world.address}/pictures/papers/Badge.pdf')">
            Share badge
          </button>
        </article>
      `,
    );
  }),
};
