/*
 * Taps twice in quick succession on buttons that open or close a dialog, and checks that the
 * second tap does no harm. `tapThrough` is the core: for each dialog it opens, looks, closes and
 * makes sure that the opener is free again, on two screen sizes and with four pauses. Each journey
 * brings the app to a screen and passes the dialogs found there. The last one is about a push that
 * arrives while something is open.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import type { AppInBrowser } from '../helpers/appInBrowser';
import { journey } from '../helpers/journey';

/**
 * `opens` and `closes` name the buttons, and `says` is a text by which the dialog is known to be
 * there.
 */
type Dialog = { opens: string | RegExp; says: string | RegExp; closes: string };

/** Runs in the page: there, a busy machine delays what ends the wait no less than the second tap. */
async function tapTwiceAt({ x, y, pause }: { x: number; y: number; pause: number }) {
  const at = { bubbles: true, cancelable: true, clientX: x, clientY: y };
  function tap() {
    // Looked up at each tap, since by the second one a dialog may have come or gone at this point.
    const target = document.elementFromPoint(x, y);
    target?.dispatchEvent(new MouseEvent('mousedown', { ...at, buttons: 1 }));
    for (const type of ['mouseup', 'click']) target?.dispatchEvent(new MouseEvent(type, at));
  }
  tap();
  await new Promise((resolve) => setTimeout(resolve, pause));
  tap();
}

/** The second tap hits whatever lies there by then. */
async function tapTwice(target: Locator, pause: number) {
  // A trial click waits until the button is visible, at rest and not covered, but presses nothing.
  // The place measured next is then the final one.
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox()) ?? assert.fail();
  // Three quarters along and halfway down: a button at x 20 and y 600, 200 wide and 40 high, is
  // tapped at 170, 620.
  const place = { x: x + 0.75 * width, y: y + height / 2 };
  await target.page().evaluate(tapTwiceAt, { ...place, pause });
}

/** Opens each and closes it again without an answer, with quick fingers, on common phones. */
async function tapThrough({ page }: AppInBrowser, dialogs: Dialog[]) {
  const dialog = page.getByRole('dialog');
  for (const [width, height] of [
    [390, 844],
    [360, 740],
  ]) {
    await page.setViewportSize({ width, height });
    for (const pause of [40, 80, 150, 250]) {
      for (const { opens, says, closes } of dialogs) {
        const opener = page.getByRole('button', { name: opens, exact: true }).first();
        await tapTwice(opener, pause);
        // If the second tap had closed the dialog or answered its question, the text would not be
        // there.
        await dialog.getByText(says).first().waitFor();
        await tapTwice(dialog.getByRole('button', { name: closes, exact: true }), pause);
        // Fails if the second tap went through to the opener and brought the dialog back for good.
        await dialog.waitFor({ state: 'detached' });
        // Waits until nothing covers the opener any more, so that the next round starts from a
        // quiet screen.
        await opener.click({ trial: true });
      }
    }
  }
}

journey('a double tap answers no question about a meeting', async ({ app, platform }) => {
  await platform.ask('PATCH', 'events/78', { splashScreenPhotoSet: {} });
  await app.signIn('anna@example.com');
  await app.choose('Small Teams Summit');
  await app.press('Save');
  await app.press('My Schedule');
  const { meetings } = platform.running.platform.world;
  // Kept as text, because `meetings` is the platform's live record: compared with itself it would
  // be equal whatever had changed.
  const before = JSON.stringify(meetings);

  await app.press('Respond to invite');
  await tapThrough(app, [
    { opens: 'Decline', says: 'Decline this invite?', closes: 'Keep invite' },
    { opens: 'Send new invite', says: 'Lukas', closes: 'Close' },
  ]);
  await app.press('Back');
  await app.choose('Priya / Anna');
  await tapThrough(app, [
    { opens: 'Cancel meeting', says: 'Cancel this meeting?', closes: 'Keep meeting' },
  ]);
  assert.equal(JSON.stringify(meetings), before);
});

journey('a double tap presses nothing behind a dialog that has closed', async ({ app }) => {
  await app.followEvent();
  await app.open();
  // This dialog is known by an element without text, which the empty pattern matches.
  await tapThrough(app, [{ opens: 'Venue Map', says: /^$/, closes: 'Close' }]);
  await app.press('Menu');
  await tapThrough(app, [{ opens: 'Profile picture', says: 'Remove Image', closes: 'Cancel' }]);
  await app.goBack();
  await app.press('More', 'tab');
  await app.page.getByText('Partners', { exact: true }).filter({ visible: true }).click();
  await tapThrough(app, [{ opens: 'Special Offer', says: 'Special Offer!', closes: 'No thanks' }]);
});

journey('a push leads past what a screen has opened, until the way back', async (world) => {
  const { app, platform } = world;
  await app.followEvent();
  await app.open();
  await app.press('Venue Map');
  const data = { type: 'organizer_push', eventId: '77', groupId: '7' };
  await platform.pressPush('anna@example.com', data);
  // The push has led to another screen. After one step back, what Venue Map had opened must be
  // there again, so Turn can be pressed without opening it anew.
  await app.press('Back');
  await app.press('Turn');
});
