/*
 * Takes the app through the profile form in a real browser: the first visit, a save that is
 * refused or cut off, a profile that can't be loaded, a hidden field, and a new picture. Each
 * journey bends the platform's answers with rules just before the step that needs them, and lifts
 * them before the app is to succeed again. The steps of a journey build on each other, so their
 * order counts. Checks read what a person would see, by role, label or text.
 */
import assert from 'node:assert/strict';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const CLASSIC = 77;
const NETWORKING = 'Open Bench Days';
const MATCHMAKING = 'The Ferment Fair';

/**
 * With `exact`, a name given as text must match whole and in its case, so 'First Name' in one
 * event and 'First name *' in another are different labels. A regular expression ignores `exact`.
 */
const field = (app: AppInBrowser, name: string | RegExp) =>
  app.page.getByRole('textbox', { name, exact: true });
/**
 * Reads the box again until the text is there, because the form can show before its values have
 * come.
 */
const holds = (app: AppInBrowser, name: string, text: string) =>
  eventually(async () => assert.equal(await field(app, name).inputValue(), text));

journey('a first visit begins with the person’s profile', async ({ app, platform }) => {
  // The splash picture would lie over the event for its first seconds.
  await platform.ask('PATCH', `events/${CLASSIC}`, { splashScreenPhotoSet: {} });
  await app.signIn('anna@example.com');
  await app.choose(platform.eventName(CLASSIC));
  await holds(app, 'First Name', 'Anna');
  await field(app, 'First Name').fill('');
  // The complaint is awaited before Save is pressed: leaving the empty box is enough to bring it
  // up.
  await field(app, 'Last Name').focus();
  await app.sees('Please enter your first name');
  await app.picture('edit-profile');
  await field(app, 'First Name').fill('Annika');
  await app.press('Save');
  await app.page.getByRole('tab', { name: 'Home' }).waitFor();
  await app.press('Menu');
  await app.press('My Profile');
  await app.page.getByRole('heading', { name: 'Annika Lindqvist' }).waitFor();
  // The place must be stored before the reload, or the app could come back somewhere else.
  await app.hasSavedPlace('UserProfile');
  await app.page.reload();
  await app.page.getByRole('heading', { name: 'Annika Lindqvist' }).waitFor();
});

journey('what was typed outlasts a refusal, a lost connection and the app', async (world) => {
  const { app, platform, context } = world;
  await app.signIn('anna@example.com');
  await app.choose(MATCHMAKING);
  await field(app, 'Job title').fill('Cheesemonger');

  // Without `times` the rule goes on refusing until the rules are deleted, so no save can succeed
  // by accident in between.
  await platform.ask('POST', 'rules', { method: 'PUT', path: '/profiles/me', status: 500 });
  await app.press('Save');
  await app.sees('Saving your profile failed');
  await holds(app, 'Job title', 'Cheesemonger');

  // The refusing rule still stands, but a call without a connection never reaches it, hence the
  // other message.
  await context.setOffline(true);
  await app.press('Save');
  await app.sees('No internet connection');
  await context.setOffline(false);

  await app.hasSavedPlace('EditProfile');
  await app.page.reload();
  // Both the changed box and the untouched one have to be back, so that the draft doesn't replace
  // the rest of the profile.
  await holds(app, 'Job title', 'Cheesemonger');
  await holds(app, 'First name *', 'Anna');
  await platform.ask('DELETE', 'rules');
  // Twelve seconds keep this save pending long enough to press Cancel and Skip while it is still
  // on its way.
  await platform.ask('POST', 'rules', { method: 'PUT', path: '/profiles/me', delayMs: 12_000 });
  await app.press('Save');
  await app.press('Cancel'); // waiting for it
  await app.press('Skip');
  await app.page.getByRole('tab', { name: 'Home' }).waitFor();

  // Otherwise the save below would wait twelve seconds as well.
  await platform.ask('DELETE', 'rules');
  await app.press('Menu');
  await app.press('My Profile');
  await app.press('Edit');
  await holds(app, 'Job title', 'Cheesemonger');
  await app.press('Save');
  await app.page.getByRole('heading', { name: 'Anna Lindqvist' }).waitFor();
  await app.sees('Cheesemonger');
});

journey(
  'a profile that can’t be loaded keeps nobody out of the event',
  async ({ app, platform }) => {
    // Refuses the profile's attributes only. The other calls are answered, so the event itself can
    // still open after Skip.
    await platform.ask('POST', 'rules', {
      path: '/api/v2/people/events/80/attributes',
      status: 409,
    });
    await app.signIn('anna@example.com');
    await app.choose(NETWORKING);
    await app.sees('Your profile can’t be loaded right now');
    await app.press('Skip');
    await app.page.getByRole('tab', { name: 'Home' }).waitFor();

    await app.press('Menu');
    await app.press('My Profile');
    await app.press('Edit');
    await app.sees('Your profile can’t be loaded right now');
    // The rule has stood since before the sign-in, so the form failed both on the first visit and
    // from the menu. Only now can another try succeed.
    await platform.ask('DELETE', 'rules');
    await app.tryAgainUntil('First name');
    await holds(app, 'First name *', 'Anna');
  },
);

journey('nobody else learns what a person hides', async ({ app, platform, context }) => {
  await platform.ask('PATCH', 'community/80', { person: 'anna@example.com', joined: true });
  await app.signIn('anna@example.com');
  await app.choose(NETWORKING);
  await app.press('Hide Company');
  await app.press('Save');
  await app.press('Menu');
  await app.press('My Profile');
  await app.press('Preview Card');
  const card = app.page.getByRole('dialog', { name: 'Preview Card' });
  // `count` doesn't wait and would also give 0 for a card that is still empty. Seeing a text that
  // isn't hidden first proves that the card is filled.
  await card.getByText('Product Designer').waitFor();
  assert.equal(await card.getByText('Ateljé Norr').count(), 0);

  // A new context has its own storage, so Priya can be signed in while Anna's session goes on.
  // `browser()` may give null, which the assertion below turns into a clear failure.
  const elsewhere = await context.browser()?.newContext(PHONE);
  assert.ok(elsewhere);
  const priya = new AppInBrowser(await elsewhere.newPage(), app.address);
  await priya.signIn('priya@example.com');
  await priya.choose(NETWORKING);
  await priya.press('Save');
  await priya.press('Menders', 'tab');
  await priya.page.getByPlaceholder('Search').fill('Lindqvist');
  await priya.page.getByRole('button', { name: /Anna Lindqvist/ }).click();
  // Again the shown text comes first, so that the count below is taken on a filled page.
  await priya.sees('Product Designer');
  assert.equal(await priya.page.getByText('Ateljé Norr').count(), 0);
  await elsewhere.close();
});

journey('a new picture is cut to a square, and can go again', async ({ app }) => {
  const { page } = app;
  const avatar = page.getByRole('button', { name: 'Profile picture' });
  const choose = async (file: { name: string; mimeType: string; buffer: Buffer }) => {
    // The waiting starts before the press and is awaited after it. Begun later, it could miss the
    // event; awaited at once, it would block the press that causes it.
    const chooser = page.waitForEvent('filechooser');
    await app.press('Choose from Library');
    await (await chooser).setFiles(file);
  };
  await app.followEvent();
  await app.open();
  await app.press('Menu');
  await avatar.click();
  // Name and type claim a JPEG, so only the content can give the file away.
  await choose({ name: 'notes.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('no picture') });
  await app.sees('Failed to upload image from gallery');

  // A screenshot serves as a real PNG. It is wider than high, so the square below can't simply be
  // the picture as it was sent.
  const wide = await page.screenshot({ clip: { x: 0, y: 0, width: 300, height: 200 } });
  await choose({ name: 'wide.png', mimeType: 'image/png', buffer: wide });
  const picture = avatar.locator('img[src*="/pictures/uploads/"]');
  await picture.waitFor({ state: 'attached' });
  const size = await picture.evaluate(async (img: HTMLImageElement) => {
    // Before the picture is decoded, its natural sizes could still be 0.
    await img.decode();
    return [img.naturalWidth, img.naturalHeight];
  });
  assert.deepEqual(size, [343, 343]);

  await avatar.click();
  await app.press('Remove Image');
  await picture.waitFor({ state: 'detached' });
});
