/*
 * Runs the report action against a mocked endpoint and a network that each test can switch. The
 * tests cover when a report is sent, what it holds, and that a failure goes to onError instead of
 * the caller.
 */
import { setConnected } from 'tests/platform/network';
import { sendActivityReport } from '@/api/activityReport';
import { sendUserActivityReport } from '@/api/endpoints/activities';
import { onError } from '@/foundation/errors/onError';

jest.mock('@/api/endpoints/activities', () => ({ sendUserActivityReport: jest.fn() }));
jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));
const send = jest.mocked(sendUserActivityReport);
const view = { eventId: 77, activity: 'view', entityType: 'session', entityId: 5 } as const;

// Clears the counted calls and also any rejection a test has set, so each count starts at 0.
beforeEach(() => send.mockReset());
afterEach(() => setConnected(true));

// Each row after the first spoils one condition. A connection of null counts as offline, and an
// event id of 0 as missing.
test.each([
  { connected: true, viewed: view, reports: 1 },
  { connected: false, viewed: view, reports: 0 },
  { connected: null, viewed: view, reports: 0 },
  { connected: true, viewed: { ...view, entityId: undefined }, reports: 0 },
  { connected: true, viewed: { ...view, eventId: 0 }, reports: 0 },
])('connected $connected, viewed $viewed: $reports reports', async (row) => {
  setConnected(row.connected);
  // The first call builds the action, the second runs it.
  await sendActivityReport(row.viewed)();
  expect(send).toHaveBeenCalledTimes(row.reports);
  expect(onError).not.toHaveBeenCalled();
});

test('says who looked at what, and when', async () => {
  await sendActivityReport(view)();
  const activity = {
    ...view,
    context: 'iphone',
    activityTimestamp: expect.any(Number),
    visible: true,
  };
  expect(send).toHaveBeenCalledWith({ data: { userActivities: [activity] }, eventId: 77 });
});

test('a failure is reported once, and the page goes on', async () => {
  const error = new Error('The server is down');
  send.mockRejectedValue(error);
  // The action catches the rejection itself, so its promise still resolves.
  await expect(sendActivityReport(view)()).resolves.toBeUndefined();
  expect(onError).toHaveBeenCalledWith({ error });
});
