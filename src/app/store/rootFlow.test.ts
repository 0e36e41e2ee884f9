/*
 * Runs rootFlow on a real store with two groups of commands and checks which flows get to their
 * end. Each flow waits for an answer that the test gives by hand, so all commands are sent before
 * any flow can finish.
 */
import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call } from 'redux-saga/effects';
import { rootFlow } from '@/app/store/rootFlow';
import { onError } from '@/foundation/errors/onError';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

test('of each group the latest command runs, and a failing one stops no other', async () => {
  const finished: string[] = [];
  const answers: Record<string, () => void> = {};
  function* flow({ type, payload: id }: { type: string; payload: string }): Generator {
    if (id === 'broken') throw new Error('broken');
    yield call(() => new Promise<void>((resolve) => (answers[id] = resolve)));
    finished.push(`${type} ${id}`);
  }
  const runner = createSagaMiddleware();
  const store = configureStore({
    reducer: () => null,
    middleware: (getDefault) => getDefault().concat(runner),
  });
  runner.run(rootFlow, [
    { SET_PRIMARY_EMAIL: flow, SET_TICKET_NUMBER: flow },
    { SHOW_EVENT_SPLASH: flow },
  ]);

  store.dispatch({ type: 'SET_PRIMARY_EMAIL', payload: 'first' });
  store.dispatch({ type: 'SHOW_EVENT_SPLASH', payload: 'other' });
  store.dispatch({ type: 'SET_TICKET_NUMBER', payload: 'second' });
  store.dispatch({ type: 'SHOW_EVENT_SPLASH', payload: 'broken' });
  store.dispatch({ type: 'SHOW_EVENT_SPLASH', payload: 'again' });
  // Those of "first" and "other" are answered too, but their flows have been cancelled and add
  // nothing.
  for (const answer of Object.values(answers)) answer();
  await Promise.resolve();

  // "second" ended "first", though of another type, because they share a group. "broken" ended
  // "other" and threw, and the group still took "again".
  expect(finished).toEqual(['SET_TICKET_NUMBER second', 'SHOW_EVENT_SPLASH again']);
  expect(onError).toHaveBeenCalledTimes(1);
});
