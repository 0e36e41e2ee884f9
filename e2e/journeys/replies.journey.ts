/*
 * Buries one answered message under 75 newer ones, scrolls back to it and opens its thread. The
 * thread must show the old message and its answer, both at once and after the app is opened again.
 */
import { journey } from '../helpers/journey';
import { openListed } from '../helpers/openListed';

journey(
  'replies show what they answer, however old it is, also after a restart',
  async ({ app, platform }) => {
    const { session } = platform.running.platform.world.sessions[770004];
    await platform.ask('PATCH', 'sessions/770004', { startsInMinutes: -5, lengthMinutes: 60 });
    const [{ channelId }] = session.chat.channels;
    const write = (text: string, parentId?: string) =>
      platform.ask('POST', 'chat/messages', {
        eventId: 77,
        from: 'priya@example.com',
        channelId,
        text,
        parentId,
      });
    const { id } = await write('The very first words');
    await write('An answer', id);
    // Each message is awaited before the next, so they arrive in order and Message 74 is the
    // newest.
    for (let n = 0; n < 75; n += 1) await write(`Message ${n}`);
    await app.followEvent();
    await openListed(app, session);
    await app.page
      .getByRole('button', { name: /Message 74/ })
      .first()
      .click();
    await app.page.waitForTimeout(2000);
    // Older messages may take a moment to load, so each turn of the wheel is followed by half a
    // second's wait. The loop stops once the text is in the page, or after 40 turns.
    for (let n = 0; n < 40 && !(await app.page.getByText('The very first words').count()); n += 1) {
      await app.page.mouse.move(200, 400);
      await app.page.mouse.wheel(0, -2500);
      await app.page.waitForTimeout(500);
    }
    await app.page
      .getByText(/1 reply/i)
      .last()
      .click();
    await app.sees('An answer');
    await app.sees('The very first words');
    await app.hasSavedPlace('SessionChatThread');
    await app.open();
    await app.sees('An answer');
    await app.sees('The very first words');
  },
);
