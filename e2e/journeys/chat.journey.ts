/*
 * Lets Anna and Priya write to each other in event 78, and checks that messages arrive while a
 * chat is open, outlast a break in the network and aren't stored twice. In the first journey Priya
 * has a browser context and an app of her own; in the second the platform writes in her name while
 * one path of the chat service fails. What the app shows is checked on the page, and the count of
 * sent messages on the platform.
 */
import assert from 'node:assert/strict';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const EVENT = 78;
const ANNA = 'anna@example.com';
const PRIYA = 'priya@example.com';

/**
 * fill replaces whatever draft the box holds, so only this text is sent.
 */
const write = async (app: AppInBrowser, text: string) => {
  await app.page.getByPlaceholder('Start typing...').fill(text);
  await app.press('Send');
};

journey(
  'two people write to each other, also through a break',
  async ({ app, platform, context }) => {
    await app.followEvent(ANNA, EVENT);
    await app.open();
    await app.press('Networking', 'tab');
    await app.sees('Engineer'); // the first of all people are there
    await app.page.getByRole('searchbox').fill('Priya');
    await app.choose('Priya');
    await app.press('Chat');
    await app.sees('The other blue door.');

    // A context of her own keeps her login apart from Anna's, and leaves her online when Anna's
    // context goes offline.
    const phone = await context.browser()?.newContext(PHONE);
    assert.ok(phone);
    const priya = new AppInBrowser(await phone.newPage(), app.address);
    await priya.followEvent(PRIYA, EVENT);
    await priya.open();
    await priya.press(/^Messages/);
    await priya.press(/^Anna Lindqvist.*The other blue door\.$/);
    // The tags have to appear as typed; if they were taken as markup, the text looked for wouldn't
    // be found.
    await write(app, 'Blue as in <b>blue</b>?');
    await priya.sees('Blue as in <b>blue</b>?');

    await context.setOffline(true);
    await write(app, 'I’m at a door');
    await app.sees('Not sent. Try again');
    // Both have written during the break. Once it ends, each message must arrive without anybody
    // pressing "Try again".
    await write(priya, 'More like teal');
    await context.setOffline(false);
    await app.sees('More like teal');
    await priya.sees('I’m at a door');
    await app.seesNo('Not sent. Try again');
    const sent: { text: string }[] = await platform.ask('GET', `chat/messages?eventId=${EVENT}`);
    // Sending again after a break could store the message twice, which the pages alone might not
    // show.
    assert.equal(sent.filter(({ text }) => text === 'I’m at a door').length, 1);
    await app.picture('chat');

    const input = app.page.getByPlaceholder('Start typing...');
    // Typed but not sent: the draft has to be in the box again after the reload.
    await input.fill('It opens to the');
    await app.page.reload();
    await app.sees('I’m at a door');
    assert.equal(await input.inputValue(), 'It opens to the');
    await phone.close();
  },
);

journey(
  'what somebody writes is there on a network that lets only calls through',
  async (world) => {
    const { app, platform } = world;
    const hears = (text: string) =>
      platform.ask('POST', 'chat/messages', { eventId: EVENT, from: PRIYA, to: ANNA, text });
    // In force before the app opens, so this path fails from the first try and messages have to
    // come another way.
    await platform.ask('POST', 'rules', { path: '/chat/v1/events', status: 503 });
    await app.followEvent(ANNA, EVENT);
    await app.open();
    await app.press(/^Messages/);
    await app.choose('Priya');
    await app.sees('The other blue door.');
    await hears('Found it?');
    await app.sees('Found it?');
    await app.goBack();
    await app.page.getByRole('button', { name: /^Priya.*Found it\?$/ }).waitFor(); // and it is read
    // What says that the last message was read may come late, and covers this one then.
    await eventually(async () => {
      await hears('Hello?');
      const unread = app.page.getByRole('button', { name: /^unread Priya.*Hello\?$/ });
      // Allows the message up to 25 seconds to arrive before the next try sends another.
      await unread.click({ timeout: 25_000 });
    });
    await app.sees('Hello?');
  },
);
