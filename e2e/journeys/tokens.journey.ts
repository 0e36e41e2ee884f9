/*
 * Lets group tokens expire while 50 calls are under way and checks that each call still gets its
 * answer with few token refreshes. The simulated platform counts calls, expires tokens on request
 * and applies the rules that make trouble. Counting starts after a short warm-up.
 */
import assert from 'node:assert/strict';
import { type Control, journey } from '../helpers/journey';
import { startServerAccess } from '../helpers/serverAccess';

const PROFILE = '/api/v2/userProfile';
const REFRESH = `${PROFILE}/oauth/token?grant_type=refresh_token`;

const count = async (platform: Control, path: string) =>
  (await platform.ask('GET', `calls?path=${encodeURIComponent(path)}`)).count;

async function expireAfter(calls: number, platform: Control) {
  // Asks every 5 ms until the platform has counted enough calls, so the expiry lands between them
  // and not before or after.
  while ((await count(platform, PROFILE)) < calls) await new Promise((done) => setTimeout(done, 5));
  await platform.ask('POST', 'tokens/expire', { kind: 'group' });
}

const troubles = [
  { title: 'answers are slow', rules: [], refreshes: 1 },
  { title: 'some are cut off', rules: [{ path: PROFILE, cut: true, times: 4 }], refreshes: 1 },
  {
    title: 'a sign-in page of the Wi-Fi comes in place of the new token',
    rules: [{ path: REFRESH, body: '<html>Welcome to the hotel', times: 1 }],
    refreshes: 2,
  },
];

for (const { title, rules, refreshes } of troubles) {
  journey(`tokens expire in the middle of 50 calls while ${title}`, async ({ app, platform }) => {
    await app.followEvent();
    const makeCalls = await startServerAccess(app.page);
    await platform.ask('POST', 'tokens/expire', { kind: 'group' });
    await makeCalls(PROFILE, 2); // from then on, calls have their token at once
    // Clears the warm-up calls, which would otherwise count towards the 20 and the refreshes.
    await platform.ask('DELETE', 'calls');
    for (const rule of [...rules, { path: PROFILE, delayMs: 40 }]) {
      await platform.ask('POST', 'rules', rule);
    }
    // Not awaited yet, because the expiry has to happen while these calls run.
    const calls = makeCalls(PROFILE, 50);
    await expireAfter(20, platform);
    assert.deepEqual(await calls, Array(50).fill('Anna'));
    assert.equal(await count(platform, REFRESH), refreshes);
  });
}
