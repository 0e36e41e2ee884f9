/*
 * Draws one picture in several sizes and checks when `keepProportions` changes the session list.
 * Fake timers let its pause pass at once.
 */
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { keepProportions } from '@/agenda/services/sessionPictures';

test('a picture that is drawn a pixel wider than before changes no session', () => {
  jest.useFakeTimers();
  const sessions = [aSession({ thumbnailUrl: 'stage' })];
  const store = storeWith({ agenda: { agendaSessions: { sessions } } });
  function draw(width: number, height: number) {
    const [session] = store.getState().agenda.agendaSessions.sessions ?? [];
    store.dispatch(keepProportions(session, { width, height }));
    jest.runAllTimers();
    return store.getState().agenda.agendaSessions.sessions;
  }
  const measured = draw(888, 500);
  expect(measured?.[0].pictureRatio).toBeCloseTo(0.563);
  // 500/889 is about 0.562 against 0.563 before, which is within 0.01, so even the array stays the
  // same one.
  expect(draw(889, 500)).toBe(measured);
  expect(draw(888, 888)?.[0].pictureRatio).toBe(1);
  jest.useRealTimers();
});
