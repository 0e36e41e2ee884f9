/*
 * Cuts the browser's network and checks when the app speaks of it: a lasting loss is told and so
 * is its end, while a loss of one second passes without a word.
 */
import { journey } from '../helpers/journey';

const LOST = 'No internet connection';
const BACK = 'Back online';

journey('a connection that is lost for good, and is back, is news', async ({ app, context }) => {
  await app.open();
  await app.seesLoginPage();
  await context.setOffline(true);
  await app.sees(LOST);
  await app.page.waitForTimeout(3000); // any other message would be gone
  await app.sees(LOST);
  await app.picture('offline');
  await app.press('Close');
  await app.seesNo(LOST);

  await context.setOffline(false);
  await app.sees(BACK);
});

journey('a connection that comes back at once is no news', async ({ app, context }) => {
  await app.open();
  await app.seesLoginPage();
  await context.setOffline(true);
  await app.page.waitForTimeout(1000);
  await context.setOffline(false);
  // Leaves time for a late message about the loss, which would still stand here.
  await app.page.waitForTimeout(6000);
  await app.seesNo(LOST);
  await app.seesNo(BACK);
});
