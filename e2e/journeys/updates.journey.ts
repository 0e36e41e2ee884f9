/*
 * Follows event updates from the platform to the bell, the list and the browser's alerts. News is
 * posted to the simulated platform, which can also be emptied or told to refuse the list. The
 * journeys tell apart an empty list, a failed first load and a failed reload after an earlier
 * success. For alerts, a button in the page replaces the browser's own notification.
 */
import assert from 'node:assert/strict';
import type { BrowserContext } from 'playwright-core';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const ANNA = 'anna@example.com';
const NEWS = 'The choir has moved to the Boat Stage.';
const REFUSAL = { method: 'GET', path: '/api/v2/messages', status: 404 };

journey('the dot on the bell goes when the updates are read', async ({ app, platform }) => {
  await app.followEvent();
  await platform.ask('POST', 'updates', { eventId: 77, action: 'organizer', text: NEWS });
  await app.open();
  await app.press('Notifications, unread');
  await app.sees(NEWS);
  await app.picture('updates');
  await app.press('Back');
  // Needs the exact name, because a loose match would also accept "Notifications, unread".
  await app.page.getByRole('button', { name: 'Notifications', exact: true }).waitFor();

  await app.page.reload();
  await app.press('Notifications');
  await app.sees(NEWS);
  // Empties the array in place, so whatever holds this same array sees no updates either.
  platform.running.platform.world.updates.length = 0;
  await app.page.getByRole('button', { name: 'Refresh' }).press('Enter');
  await app.sees('There are no updates yet');

  // The place must be saved before the reload, or the app might not come back to the updates.
  await app.hasSavedPlace('EventUpdates');
  await platform.ask('POST', 'rules', REFUSAL);
  const { path, status } = REFUSAL;
  // Set up before the reload so that the refused answer can't slip by. Only once it has arrived
  // does it mean anything that the list still reads as empty and not as failed.
  const refused = app.page.waitForResponse(
    (answer) => answer.url().includes(path) && answer.status() === status,
  );
  await app.page.reload();
  await refused;
  await app.page.waitForTimeout(500); // it would show by then
  await app.sees('There are no updates yet');
});

journey('updates that could not be loaded come with another try', async ({ app, platform }) => {
  // Refused from the very start, so the app has no earlier answer to fall back on and has to offer
  // another try.
  await platform.ask('POST', 'rules', REFUSAL);
  await app.followEvent();
  await platform.ask('POST', 'updates', { eventId: 77, action: 'organizer', text: NEWS });
  await app.open();
  await app.press('Notifications');
  await app.sees('The updates can’t be loaded right now');
  await platform.ask('DELETE', 'rules');
  await app.tryAgainUntil(NEWS);
});

/** Nobody can press what a browser shows outside its pages, so the page gets a stand-in for it. */
const standInForNotifications = (context: BrowserContext) =>
  context.addInitScript(() => {
    // Permission starts as "default" and turns to "granted" when asked for, with no prompt that
    // would hold up the journey.
    class Shown {
      static permission = 'default';
      static async requestPermission() {
        Shown.permission = 'granted';
        return Shown.permission;
      }
      onclick = () => {};
      close() {}
      constructor(title: string, { body }: { body: string }) {
        const button = document.createElement('button');
        button.textContent = `${title}: ${body}`;
        button.style.cssText = 'position: fixed; top: 0; z-index: 9';
        // Looks up onclick at the moment of the press, so a handler that the app assigns after
        // creating the notification is the one that runs. The button goes first and can't be
        // pressed twice.
        button.onclick = () => {
          button.remove();
          this.onclick();
        };
        document.body.append(button);
      }
    }
    Object.assign(window, { Notification: Shown });
  });

journey(
  'whoever wants alerts gets them, and each leads to what it tells of',
  async ({ app, platform, context }) => {
    const { world } = platform.running.platform;
    await standInForNotifications(context);
    await app.followEvent();
    await app.open();
    await app.sees('Stay Up-to-date');
    await app.picture('stayConnected');
    await app.press('Enable alerts');
    await eventually(async () => {
      // While no call has arrived, calls[0] is undefined and the check throws, so it sits inside
      // the repeated block.
      const { calls } = await platform.ask('GET', 'calls?path=/api/v2/userProfile/device');
      assert.match(calls[0].body.pushId, /^browser-/);
    });

    await platform.ask('POST', 'updates', { eventId: 77, action: 'organizer', text: NEWS });
    await app.press(`${platform.eventName(77)}: ${NEWS}`);
    await app.sees('Event updates');
    await app.sees(NEWS);

    // The other event is new to Anna, so she sees her profile first.
    const text = 'The brine is ready.';
    // Removes the earlier news, so that the text seen next can only belong to the other event.
    world.updates.length = 0;
    await platform.ask('POST', 'updates', { eventId: 121, action: 'organizer', text });
    const data = { type: 'organizer_push', eventId: '121', groupId: '12' };
    await platform.pressPush(ANNA, data);
    await app.press('Save');
    await app.sees(text);
    await app.press('Back');
    // Back must lead to the event that the alert was about, not to the one that was open before
    // it.
    await app.sees(platform.eventName(121));
  },
);
