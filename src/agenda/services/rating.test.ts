import { setTimeout as wait } from 'node:timers/promises';
import { storeWith } from 'tests/storeWith';
import { getSessionRating, setSessionRating } from '@/agenda/services/rating';
import { ajaxRequest } from '@/api/requests';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));

test('a rating that was asked for before the last one was saved does not undo it', async () => {
  const store = storeWith({ agenda: { currentSessionId: 5 } });
  let stored = { rate: 0, feedback: '' };
  jest.mocked(ajaxRequest).mockImplementation((async ({ data }: { data?: typeof stored }) => {
    if (data) stored = data;
    const answer = { status: 200, data: stored };
    if (!data) await wait(20);
    return answer;
  }) as never);
  const session = { eventId: 7, sessionId: 5 };
  const given = { rate: 4, feedback: 'More whales' };
  const asking = store.dispatch(getSessionRating(session));
  await store.dispatch(setSessionRating({ ...session, ...given }));
  expect(await asking).toBe(true);
  expect(store.getState().agenda).toMatchObject(given);
});
