/*
 * Drives the speakers list in a browser and checks it against the simulated platform's own
 * records. The expected speaker and session are looked up in the platform's world first, so the
 * steps in the page follow real links between the two. One journey searches, likes and walks into
 * a session and back; the other cuts the network before the list is first opened and restores it
 * later.
 */
import assert from 'node:assert/strict';
import { eventually } from '../helpers/eventually';
import { journey } from '../helpers/journey';

const EVENT = 77;

journey('a speaker found by name is liked, and leads to a session', async ({ app, platform }) => {
  const { speakers, sessionIds } = platform.running.platform.world.events[EVENT];
  const speaker = speakers.find(({ firstname }) => firstname === 'Meilin');
  assert.ok(speaker);
  const session = sessionIds
    .map((id) => platform.running.platform.world.sessions[id].session)
    .find((one) => one.speakers.some(({ speakerId }) => speakerId === speaker.id));
  assert.ok(session);

  await app.followEvent();
  await app.open();
  await app.press('Speakers', 'tab');
  await app.press('Search');
  await app.page.getByRole('searchbox').pressSequentially('meilin z', { delay: 30 });
  await app.press(/^Meilin Zhou/);

  const like = app.page.getByRole('button', { name: /^Like, \d+$/ });
  // The number exists only in the button's label: "Like, 12" becomes "12" and then 12. A missing
  // label gives NaN, which equals nothing, so the comparison fails instead of passing by chance.
  const likes = async () => Number((await like.getAttribute('aria-label'))?.replace('Like, ', ''));
  const before = await likes();
  await like.click();
  const showsMore = () => eventually(async () => assert.equal(await likes(), before + 1));
  await showsMore();
  await app.picture('speaker');

  await app.sees('Speaker Sessions');
  await app.page.getByText(session.title).filter({ visible: true }).first().click();
  await app.page.getByRole('heading', { name: session.title }).waitFor();
  await app.press('Back');
  // Checked a second time because the way through the session and back must not bring the old
  // count back.
  await showsMore();
});

journey('a photo that failed comes with the line', async ({ app, platform, context }) => {
  const { speakers, speakerOrder } = platform.running.platform.world.events[EVENT];
  const first = speakers.find(({ id }) => id === speakerOrder[0]);
  await app.followEvent();
  await app.open();
  await app.keeps();
  await context.setOffline(true);
  await app.press('Speakers', 'tab');
  const row = app.page.getByRole('button', { name: `${first?.firstname} ${first?.lastname}` });
  const photo = row.locator('img');
  await row.waitFor();
  // The row has to stand without its photo first; otherwise the last wait could pass on a photo
  // that never failed.
  await photo.waitFor({ state: 'hidden' });
  await context.setOffline(false);
  await photo.waitFor();
});
