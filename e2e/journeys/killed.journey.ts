import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { startPlatform } from '../../server/startPlatform';
import { AppInBrowser } from '../helpers/appInBrowser';
import { PhoneWithMemory } from '../helpers/phoneWithMemory';
import { openSlices } from '../helpers/storedSlices';

const KILLS = Number(process.env.KILLS || 20);
const SEED = Number(process.env.SEED || Date.now() % 1_000_000);
/** Milliseconds from the first change to the kill, at most: time for two or three writes. */
const LONGEST_LIFE = 800;

/** Numbers from 0 to 1, the same ones for the same seed. */
function randomNumbers(seed: number) {
  let last = seed + 1;
  return () => {
    last = (last * 48_271) % 2_147_483_647;
    return last / 2_147_483_647;
  };
}

/**
 * Runs in the page: changes all slices together, over and over, as if the server's answers to
 * everything came at once. Each time all of them get the next mark.
 */
function changeEverything(lastMark: number) {
  // biome-ignore lint/suspicious/noExplicitAny: the store is found through React's own records
  const root = document.getElementById('root') as any;
  const container = Object.keys(root).find((name) => name.startsWith('__reactContainer$'));
  let node = root[container ?? ''].stateNode.current;
  while (!node.memoizedProps?.store) node = node.child;
  const { store } = node.memoizedProps;
  const names = Object.keys(store.getState()).filter((name) => !store.getState()[name].queries);
  let mark = lastMark;
  setInterval(() => {
    mark += 1;
    const payload = Object.fromEntries(names.map((name) => [name, { mark }]));
    store.dispatch({ type: 'STATE_RESTORED', payload });
  }, 20);
}

/** The mark of the one write from which all stored slices come. */
function commonMark(slices: ReturnType<typeof openSlices>): number {
  const marked = Object.values(slices).filter(({ queries }) => !queries);
  const marks = [...new Set(marked.map(({ mark = 0 }) => mark))];
  assert.equal(marks.length, 1, `The slices come from different writes: ${marks}`);
  return marks[0];
}

test(`killed ${KILLS} times while it stores, the app comes back whole (seed ${SEED})`, async () => {
  const random = randomNumbers(SEED);
  const platform = await startPlatform({ app: process.env.GENERAL_APP, scale: 10 });
  const phone = new PhoneWithMemory();
  const start = async () => {
    const page = await phone.switchOn();
    await page.route(/\/api\//, () => {}); // no answer mends what is stored, or changes it
    return new AppInBrowser(page, platform.address);
  };
  try {
    let app = await start();
    const { event, sessions } = await app.followEvent();
    await app.open();
    await app.sees(event.name);
    await app.storage.waitForCopy('stateRestored');
    const stored = async () => {
      const plain = await app.storage.plain();
      const slices = openSlices(plain, await app.storage.secret('storage-encryption-key'));
      return { slices, agenda: slices.agenda.agendaSessions.sessions };
    };
    const whole = await stored(); // as the first start has tidied it
    assert.equal(whole.agenda.length, sessions.length);

    let mark = 0;
    let hasStored = false;
    for (let kills = 0; kills < KILLS; kills += 1) {
      await app.page.evaluate(changeEverything, mark);
      await wait(random() * LONGEST_LIFE);
      await phone.kill();

      app = await start();
      await app.open();
      await app.sees(event.name);
      const { slices, agenda } = await stored();
      const lastMark = mark;
      mark = commonMark(slices);
      hasStored ||= mark > 0;
      // The copy that takes the place of a lost database is whole, but may lack the last writes.
      const wasLost = await app.page.evaluate(async () => (await window.openingAppDatabase).isNew);
      assert.ok(wasLost || mark >= lastMark, `The app went back from write ${lastMark} to ${mark}`);
      assert.equal(slices.eventData.currentEventId, event.id);
      assert.deepEqual(slices.eventData.tabs, whole.slices.eventData.tabs);
      // The test runner would take many minutes to print the difference of two such agendas.
      assert.ok(isDeepStrictEqual(agenda, whole.agenda), 'The agenda has changed');
    }
    assert.ok(hasStored, 'The app never stored anything');
  } finally {
    await phone.throwAway();
    await platform.close();
  }
});
