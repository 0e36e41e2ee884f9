/*
 * Runs the rating services on a store from `storeWith` with `ajaxRequest` mocked, so each test
 * sets when an answer comes and what it holds. The cases are a read that a save overtakes, saves
 * that overlap, and a save whose request fails although the server has the rating.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { waitFor } from '@testing-library/react-native';
import { storeWith } from 'tests/storeWith';
import { getSessionRating, setSessionRating } from '@/agenda/services/rating';
import { ajaxRequest } from '@/api/requests';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));

test('a rating that was asked for before the last one was saved does not undo it', async () => {
  const store = storeWith({ agenda: { currentSessionId: 5 } });
  let stored = { rate: 0, feedback: '' };
  jest.mocked(ajaxRequest).mockImplementation((async ({ data }: { data?: typeof stored }) => {
    if (data) stored = data;
    // Fixed before the wait, so a read that was sent before the save brings 0 stars 20 ms late,
    // when 4 are already stored.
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

test('the rating that was sent last counts, however slow the one before is', async () => {
  const store = storeWith({ agenda: { currentSessionId: 5 } });
  const saved: Record<string, number> = {};
  // Taken in the order in which requests go out. The first save for session 5 takes 50 ms; if the
  // second didn't wait for it, 4 would be written first and 2 would replace it.
  const delays = [50, 0, 0];
  type Sent = { url: string; data: { rate: number } };
  jest.mocked(ajaxRequest).mockImplementation((async ({ url, data }: Sent) => {
    await wait(delays.shift());
    saved[url.match(/sessions\/(\d+)/)?.[1] ?? ''] = data.rate;
    return { status: 200, data };
  }) as never);
  const rate = (sessionId: number, stars: number) =>
    store.dispatch(setSessionRating({ eventId: 7, sessionId, rate: stars, feedback: '' }));

  const both = Promise.all([rate(5, 2), rate(5, 4)]);
  await rate(6, 1); // another session's doesn't wait
  expect(saved).toEqual({ 6: 1 });
  await both;
  expect(saved).toEqual({ 5: 4, 6: 1 });
  expect(store.getState().agenda.rate).toBe(4);
});

test('a rating of which only the answer was lost is known as it was saved', async () => {
  const store = storeWith({
    eventData: { event: { id: 7, name: 'Longwave' } },
    agenda: { currentSessionId: 5 },
  });
  const given = { rate: 4, feedback: 'More whales' };
  const lost = new Error('Network Error');
  jest.mocked(ajaxRequest).mockRejectedValueOnce(lost);
  // Answers the question that `setSessionRating` sends after the failure. It doesn't wait for that
  // answer, hence the `waitFor` below.
  jest.mocked(ajaxRequest).mockResolvedValueOnce({ status: 200, data: given } as never);
  const session = { eventId: 7, sessionId: 5 };
  expect(await store.dispatch(setSessionRating({ ...session, ...given }))).toBe(false);
  await waitFor(() => expect(store.getState().agenda).toMatchObject(given));
});
