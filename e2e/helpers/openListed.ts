import type { Session } from '../../server/world/records';
import type { AppInBrowser } from './appInBrowser';

type Listed = Pick<Session, 'title'>;

/** The seat button on a session's card. */
export const seatIn = (app: AppInBrowser, { title }: Listed) =>
  app.page
    .getByRole('button', { name: `Favourite: ${title}`, exact: true })
    .locator('..')
    .getByRole('button', { name: /seat/i });

/** Looks for a session in the agenda of the open event. */
export async function findListed(app: AppInBrowser, { title }: Listed) {
  await app.press('Agenda', 'tab');
  await app.press('All days');
  await app.press('Search');
  await app.page.getByRole('searchbox').fill(title);
  await app.page.getByRole('button', { name: `Favourite: ${title}` }).waitFor();
}

/** Opens a session that the agenda shows. */
export async function openShown(app: AppInBrowser, { title }: Listed) {
  await app.page.getByText(title).filter({ visible: true }).last().click();
  await app.page.getByRole('heading', { name: title }).waitFor();
}

/** Starts the app in its event, and finds a session in the agenda by its title. */
export async function openListed(app: AppInBrowser, session: Listed) {
  await app.open();
  await findListed(app, session);
  await openShown(app, session);
}
