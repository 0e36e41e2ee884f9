/*
 * Checks how `outsideService` holds back, orders and drops what it is told. The client is a plain
 * list that keeps each word, and fake timers run through the default wait before loading. Their
 * async run also lets the promises in between settle.
 */
import { outsideService } from '@/platform/outsideService';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function aService() {
  const heard: string[] = [];
  const service = outsideService<string[]>();
  const say = (word: string) => service.tell((client) => client.push(word));
  return { heard, service, say };
}

test('what was said before the service was ready arrives in order', async () => {
  const { heard, service, say } = aService();
  say('first');
  service.start(async () => heard);
  say('second');
  // Still empty although `start` was called: the wait has not run out.
  expect(heard).toEqual([]);
  await jest.runAllTimersAsync();
  await say('third');
  expect(heard).toEqual(['first', 'second', 'third']);
});

test('a call that fails holds up neither its caller nor the next call', async () => {
  const { heard, service, say } = aService();
  service.start(async () => heard);
  // Kept and not awaited here, since it can't settle before the timers have run.
  const failing = service.tell(() => {
    throw new Error('refused');
  });
  say('next');
  await jest.runAllTimersAsync();
  expect(await failing).toBeUndefined();
  expect(heard).toEqual(['next']);
});

test.each([
  { why: 'is off', load: false as const },
  { why: 'cannot be loaded', load: () => Promise.reject(new Error('no such module')) },
])('a service that $why answers nothing', async ({ load }) => {
  const { service, say } = aService();
  service.start(load);
  const answer = say('anybody?');
  await jest.runAllTimersAsync();
  expect(await answer).toBeUndefined();
});
