/*
 * Hands pushes to the foreground handler with event 77 open, and checks which requests reach the
 * local test platform. Requests are recognised by a word in their address; the refresh of the
 * schedule is mocked and counted instead.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { refreshSchedule } from '@/meetings/actions';
import { handleForegroundNotification } from '@/messaging/services/receivedPush';

jest.mock('@/meetings/actions', () => ({ refreshSchedule: jest.fn(() => () => {}) }));

const platform = localPlatform();
signedIn(platform);

const CONVERSATION = 'targetId=5';
const UPDATES = 'notifications=true';

/** What is asked for, by a word of its address that is nowhere else. */
async function asked(): Promise<string[]> {
  const { body } = await platform.lever('GET /_test/calls?method=GET');
  const words = ['unread/count', 'last=true', CONVERSATION, UPDATES, 'filter=view'];
  const addresses: string[] = body.calls.map(
    ({ path, query }: { path: string; query: Record<string, string> }) =>
      `${path}?${new URLSearchParams(query)}`,
  );
  // The result follows the order of the word list, not of the calls, so the expected lists must
  // keep that order too.
  return words.filter((word) => addresses.some((address) => address.includes(word)));
}

const MESSAGES = ['unread/count', 'last=true'];
const HERE = { eventId: '77' };

// Without an event id a personal push still refreshes the messages, but an organizer's push asks
// for nothing. Sender 6 leaves the conversation alone, because the open chat is with 5.
test.each([
  [{ type: 'personal', targetId: '5', ...HERE }, [...MESSAGES, CONVERSATION]],
  [{ type: 'personal', targetId: '6' }, MESSAGES],
  [{ type: 'personal', eventId: '78' }, []],
  [{ type: 'organizer_push', ...HERE }, [UPDATES]],
  [{ type: 'organizer_push' }, []],
  [{ type: 'organizer_push', eventId: '78' }, []],
  [{ type: 'profile_view', ...HERE }, [UPDATES, 'filter=view']],
  [{ type: 'scheduled_meeting_notification', ...HERE }, [UPDATES]],
  [{ type: 'message.new', ...HERE }, []],
  [{ type: 'news', ...HERE }, []],
  [{ type: 7, eventId: {} }, []],
  [{}, []],
])('%j has the app ask for %j', async (data, expected) => {
  const event = { id: 77, name: 'Longwave' };
  const store = storeWith({
    eventData: { event, currentEventId: 77, venueConfigs: { enabled: false, available: false } },
    userProfile: { person: { id: 3 } },
    chat: { currentTarget: 5, targetDetails: { targetId: 5 } },
  });
  jest.mocked(refreshSchedule).mockClear();

  store.dispatch(handleForegroundNotification(data));
  const end = Date.now() + 5000;
  // Polls until enough requests are seen or five seconds are over; the comparison below decides
  // whether they are the right ones.
  while (Date.now() < end && (await asked()).length < expected.length) await wait(20);
  // With nothing expected the loop ends at once, so a stray request gets 100 milliseconds to show
  // itself.
  if (expected.length === 0) await wait(100);
  expect(await asked()).toEqual(expected);
  const isMeeting = 'type' in data && data.type === 'scheduled_meeting_notification';
  expect(refreshSchedule).toHaveBeenCalledTimes(isMeeting ? 1 : 0);
});
