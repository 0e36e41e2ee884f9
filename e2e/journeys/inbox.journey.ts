/*
 * Checks the messages between people: the dot for what is unread, drafts that outlast failures,
 * sending that never doubles a message, and notifications that lead to a conversation. Rules on
 * the platform refuse, cut, delay or lose single calls, and the platform's count of calls and its
 * own messages show what really arrived. A second person writes from a browser context of her own.
 * Most of the journeys turn on moments when app and server know different things.
 */
import assert from 'node:assert/strict';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PHONE } from '../helpers/browser';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const ANNA = 'anna@example.com';
const PRIYA = 'priya@example.com';
const MESSAGES = '/api/v2/messages';
const FAILED = 'Oh snap. There was an error sending your message';

const input = (app: AppInBrowser) => app.page.getByPlaceholder('Start typing...');

const holds = (app: AppInBrowser, text: string) =>
  eventually(async () => assert.equal(await input(app).inputValue(), text));

async function write(app: AppInBrowser, text: string) {
  await input(app).fill(text);
  await app.press('Send');
}

journey('what is unread has a dot until somebody has seen it', async (world) => {
  const { app, platform, context } = world;
  await app.followEvent();
  await app.open();
  // The dot is checked through the button's label, which says 'unread' as long as there is one.
  await app.press('Messages, unread');
  await app.choose('unread Priya Venkataraman');
  await app.sees(/plum cake/);
  await write(app, 'Ten minutes!');
  await app.sees('Ten minutes!');

  // A context of her own keeps Priya's session and storage apart from Anna's, which stays open on
  // the conversation.
  const phone = await context.browser()?.newContext(PHONE);
  assert.ok(phone);
  const priya = new AppInBrowser(await phone.newPage(), app.address);
  await priya.followEvent(PRIYA);
  await priya.open();
  await priya.press('Messages, unread');
  // The row has to begin with the dot's label and end with Anna's last words, so it checks the dot
  // and the newest message at once.
  await priya.press(/^unread Anna Lindqvist.*Ten minutes!$/);
  await write(priya, 'It won’t last that long');
  await phone.close();

  await app.sees('It won’t last that long');
  const late = { method: 'PUT', path: `${MESSAGES}/read`, delayMs: 2000, times: 1 };
  await platform.ask('POST', 'rules', late); // the inbox asks before the server knows
  await app.goBack();
  // The name must come first, without 'unread' before it, although the server still takes two
  // seconds to learn that the message was read.
  await app.page.getByRole('button', { name: /^Priya Venkataraman.*It won’t/ }).waitFor();
  await app.goBack();
  await app.press('Messages, unread'); // there is another one
  await app.choose('unread Niamh O’Sullivan');
  await app.sees('No hurry at all!');
  await app.goBack();
  await app.goBack();
  // Without `exact` the name would also match 'Messages, unread', and a dot left over would go
  // unnoticed.
  await app.page.getByRole('button', { name: 'Messages', exact: true }).waitFor();
});

journey('a message that could not be sent stays in the input', async ({ app, platform }) => {
  await app.followEvent();
  // Only reading fails, and already at the first start, so there is no stored inbox to fall back
  // on.
  await platform.ask('POST', 'rules', { method: 'GET', path: MESSAGES, status: 404 });
  await app.open();
  await app.press(/^Messages/);
  await app.sees('Your messages can’t be loaded right now');
  await platform.ask('DELETE', 'rules');
  await app.tryAgainUntil('Kenji Tamura');
  await app.choose('Kenji Tamura');
  // One answer that refuses and one connection that breaks. `times: 1` uses up each rule with a
  // single attempt, so the message sent after the loop gets through.
  for (const failure of [{ status: 500 }, { cut: true }]) {
    await platform.ask('POST', 'rules', { method: 'POST', path: MESSAGES, times: 1, ...failure });
    await write(app, 'Does it float?');
    await app.sees(FAILED);
    await holds(app, 'Does it float?');
    // The next round expects the same words, so they have to disappear first.
    await app.seesNo(FAILED);
  }
  const draft = 'Does it float? I have a bathtub.';
  await input(app).fill(draft);
  await app.page.reload();
  await holds(app, draft);
  await app.press('Send');
  await holds(app, '');
  await app.sees(draft);
  const sent = async () => (await platform.ask('GET', `calls?method=POST&path=${MESSAGES}`)).count;
  // Two failed attempts and the good one make three. The count is first awaited and then compared
  // exactly.
  await eventually(async () => assert.ok((await sent()) >= 3));
  assert.equal(await sent(), 3); // none is tried again by itself, or it could arrive twice
});

journey('a message arrives once, whatever becomes of its answer', async (world) => {
  const { app, platform, context } = world;
  // Looks into the platform's own messages. None yet means another try; two of the same never
  // become one again, so a double fails in the end.
  const arrived = (text: string) =>
    eventually(async () => {
      const { messages } = platform.running.platform.world;
      assert.equal(messages.filter((one) => one.text === text).length, 1);
    });
  const rule = { method: 'POST', path: MESSAGES, times: 1 };
  await app.followEvent();
  await app.open();
  await app.press(/^Messages/);
  await app.choose('Kenji Tamura');
  // The platform takes the message, but the app never hears of it. It still has to show the
  // message as sent and empty the input.
  await platform.ask('POST', 'rules', { ...rule, loseAnswer: true });
  await write(app, 'Does it float?');
  await arrived('Does it float?');
  await app.sees('Does it float?');
  await holds(app, '');

  await platform.ask('POST', 'rules', { ...rule, delayMs: 3000 });
  await write(app, 'I have a bathtub');
  // The reload has to hit a call that is already on its way. A count of exactly 2 also shows that
  // the first message wasn't posted again.
  await eventually(async () => {
    const sent = await platform.ask('GET', `calls?method=POST&path=${MESSAGES}`);
    assert.equal(sent.count, 2);
  });
  await app.page.reload();
  await app.sees('I have a bathtub');
  await holds(app, '');
  await arrived('I have a bathtub');

  // Offline, the conversation has to come from the phone, and neither message may be marked as
  // unsent there.
  await context.setOffline(true);
  await app.press('Back');
  await app.choose('Kenji Tamura');
  await app.sees('Does it float?');
  await holds(app, '');
  await app.seesNo('Not sent. Try again');
});

journey(
  'a pressed notification leads to its conversation, also into another event',
  async (world) => {
    const { app, platform } = world;
    // Its picture would come up over a chat, and take a press on Back.
    for (const id of [78, 81]) {
      await platform.ask('PATCH', `events/${id}`, { splashScreenPhotoSet: {} });
    }
    await app.followEvent();
    await app.open();
    await app.sees(platform.eventName(77));
    const { people } = platform.running.platform.world;
    // The notification needs her id, which is looked up by first name in the platform's world.
    const priya = Object.values(people).find(({ account }) => account.firstName === 'Priya');
    // Event 81 is not the open one, 77, so the press has to change the event before it can show
    // the conversation.
    const data = {
      type: 'personal',
      eventId: '81',
      groupId: '7',
      targetId: String(priya?.account.id),
    };
    await platform.pressPush(ANNA, data);
    await app.press('Save'); // the event is new to Anna, so she sees her profile first
    await app.sees(/plum cake/);
    await input(app).waitFor();
    // Back leads to the inbox of event 81 and from there to its home, as if the person had come
    // that way.
    await app.goBack();
    await app.choose('Niamh O’Sullivan');
    await app.sees('No hurry at all!');
    await app.goBack();
    await app.goBack();
    await app.sees(platform.eventName(81));

    const written = { eventId: 78, from: PRIYA, to: ANNA, text: 'Are you at the summit?' };
    // This notification names a channel instead of a person. The platform answers with
    // `channelId`, while the notification carries it as `channel_id`.
    const { channelId: channel_id } = await platform.ask('POST', 'chat/messages', written);
    const message = { type: 'message.new', eventId: '78', groupId: '7', channel_id };
    await platform.pressPush(ANNA, message);
    await app.sees(written.text);
    await input(app).waitFor();
  },
);
