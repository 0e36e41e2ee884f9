import assert from 'node:assert/strict';
import { journey } from '../helpers/journey';

// Another origin: the browser hides from the app what is there.
const ELSEWHERE = 'https://policy.example/';

journey(
  'a link in a text opens inside the app and leads on, back and forward',
  async ({ app, context }) => {
    const answer = (address: string, body: string) =>
      context.route(address, (route) => route.fulfill({ contentType: 'text/html', body }));
    await answer('**/end-user-terms-of-service', `<a href="${ELSEWHERE}">Our policy</a>`);
    await answer(ELSEWHERE, '<h1>We keep nothing</h1>');

    await app.page.goto(`${app.address}/components/Browser`);
    await app.page.getByRole('link', { name: /end-user-terms/ }).press('Enter');
    const browser = app.page.getByRole('dialog');
    const button = (name: string) => browser.getByRole('button', { name, exact: true });
    const page = browser.frameLocator('iframe');
    const policy = page.getByRole('heading', { name: 'We keep nothing' });

    await page.getByRole('link').waitFor();
    assert.ok(await button('Back').isDisabled());
    await page.getByRole('link').click();
    await policy.waitFor();
    await button('Back').click();
    await page.getByRole('link').waitFor();
    await button('Forward').click();
    await policy.waitFor();

    await button('Close').click();
    await browser.waitFor({ state: 'detached' });
  },
);
