/*
 * Serves an agenda as bare HTML from a small local server. The list is put together once, before
 * the server starts, while a session's own page is made when it is asked for. Both share one frame
 * and style. The caller gets the address and has to call `close` when done.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { AgendaSettings, Session, Speaker } from '../../server/world/records';

/**
 * The ampersand goes first, or the one in a fresh `&lt;` would be escaped again. Quotes stay, so
 * the button's label replaces them itself.
 */
export const html = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');
/**
 * Minutes since midnight as a time of day: 545 gives 9:05. Without a minute it is 0:00.
 */
const clock = (minute = 0) => `${Math.floor(minute / 60)}:${String(minute % 60).padStart(2, '0')}`;

const style = `<style>
  body { margin: 0; padding: 16px; background: #f4f4f4; font: 14px sans-serif; overflow-wrap: anywhere }
  article { margin: 12px 0; padding: 16px; border-radius: 16px; background: #fff }
  a { color: inherit; text-decoration: none } h2 { margin: 8px 0; font-size: 20px }
  .picture { width: 100%; height: 152px; object-fit: cover }
  .speaker { display: flex; align-items: center; gap: 8px; margin-top: 12px }
  .speaker img, .speaker i { width: 48px; height: 48px; border-radius: 24px; background: #ccc }
</style>`;

const page = (title: string, body: string) =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${html(title)}</title>${style}${body}`;

type Agenda = { sessions: Session[]; speakers: Speaker[]; settings: AgendaSettings };

/** The same rows as the agenda's, in plain HTML: each leads to a page with its title and text. */
export async function servePlainAgenda({ sessions, speakers, settings }: Agenda) {
  const speakerOf = new Map(speakers.map((speaker) => [speaker.id, speaker]));
  const placeOf = new Map(settings.locations.map(({ id, name }) => [id, name]));

  const row = (session: Session) => {
    // A row shows three speakers at most, however many the session has.
    const people = session.speakers.slice(0, 3).map(({ speakerId }) => {
      const {
        firstname = '',
        lastname = '',
        title,
        company,
        thumbnailUrl,
      } = speakerOf.get(speakerId) ?? {};
      const photo = thumbnailUrl ? `<img src="${thumbnailUrl}" alt="">` : '<i></i>';
      const name = html(`${firstname} ${lastname}`);
      return `<div class="speaker">${photo}<div><b>${name}</b><br>${html(`${title} @ ${company}`)}</div></div>`;
    });
    const picture = session.thumbnailUrl
      ? `<img class="picture" src="${session.thumbnailUrl}" alt="">`
      : '';
    const times = `${clock(session.startMinute)} - ${clock(session.endMinute)} (30 min)`;
    const place = html(placeOf.get(session.locationId ?? 0) ?? '');
    return `<article id="s${session.id}"><a href="/${session.id}">${picture}${times}<h2>${html(session.title)}</h2>${place}</a>${people.join('')}<div><button aria-label="Favourite: ${html(session.title).replace(/"/g, '&quot;')}">♡</button></div></article>`;
  };

  const list = page('Agenda', sessions.map(row).join('\n'));
  const server = createServer(({ url = '/' }, answer) => {
    // For ten minutes the browser may show a page again without asking the server.
    answer.writeHead(200, {
      'content-type': 'text/html; charset=utf-8',
      'cache-control': 'max-age=600',
    });
    // The whole path has to match, as in `/12` for session 12. Whatever else is asked for, `/`
    // included, gets the list.
    const session = sessions.find(({ id }) => url === `/${id}`);
    answer.end(
      session
        ? page(session.title, `<h1>${html(session.title)}</h1>${html(session.description ?? '')}`)
        : list,
    );
  });
  // Port 0 lets the system choose a free one, which is known only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const { port } = server.address() as AddressInfo;
  return { address: `http://localhost:${port}/`, close: () => server.close() };
}
