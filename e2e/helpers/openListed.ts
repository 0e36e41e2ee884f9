import type { Session } from '../../server/world/records';
import type { AppInBrowser } from './appInBrowser';

/** Starts the app in its event, and finds a session in the agenda by its title. */
export async function openListed(app: AppInBrowser, { title }: Pick<Session, 'title'>) {
  await app.open();
  await app.press('Agenda', 'tab');
  await app.press('All days');
  await app.press('Search');
  await app.page.getByRole('searchbox').fill(title);
  await app.page.getByRole('button', { name: `Favourite: ${title}` }).waitFor();
  await app.page.getByText(title).filter({ visible: true }).last().click();
  await app.page.getByRole('heading', { name: title }).waitFor();
}
