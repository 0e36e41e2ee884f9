import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call } from 'redux-saga/effects';
import { rootFlow } from '@/app/store/rootFlow';
import { onError } from '@/foundation/errors/onError';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

test('of each group the latest command runs, and a failing one stops no other', async () => {
  const finished: string[] = [];
  const answers: Record<string, () => void> = {};
  function* flow({ type, id }: { type: string; id: string }): Generator {
    if (id === 'broken') throw new Error('broken');
    yield call(() => new Promise<void>((resolve) => (answers[id] = resolve)));
    finished.push(`${type} ${id}`);
  }
  const runner = createSagaMiddleware();
  const store = configureStore({
    reducer: () => null,
    middleware: (getDefault) => getDefault().concat(runner),
  });
  runner.run(rootFlow, [{ OPEN: flow, CLOSE: flow }, { SEARCH: flow }]);

  store.dispatch({ type: 'OPEN', id: 'first' });
  store.dispatch({ type: 'SEARCH', id: 'other' });
  store.dispatch({ type: 'CLOSE', id: 'second' });
  store.dispatch({ type: 'SEARCH', id: 'broken' });
  store.dispatch({ type: 'SEARCH', id: 'again' });
  for (const answer of Object.values(answers)) answer();
  await Promise.resolve();

  expect(finished).toEqual(['CLOSE second', 'SEARCH again']);
  expect(onError).toHaveBeenCalledTimes(1);
});
