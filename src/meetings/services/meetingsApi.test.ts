/*
 * Runs the meetings endpoints against a local platform whose levers create meetings, plant failing
 * answers and list the calls it received. Each test starts with `invited`, which makes three
 * invitations, loads the list into a new store and hands back a way to read the cached rows. The
 * tests then answer some of the invitations and look at the cache or at the address that was
 * called. Planted rules are removed after each test, so that they don't reach the next one.
 */
import { localPlatform } from 'tests/localPlatform';
import { ANNA, signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { DAY, HOUR, MINUTE } from '@/foundation/time/timestamps';
import { meetingsApi } from '@/meetings/services/meetingsApi';

const platform = localPlatform();
signedIn(platform);

const eventId = 77;
const { getMeetings, declineInvitation, cancelMeeting } = meetingsApi.endpoints;
const path = '/scheduledMeetings/';

/** Two invitations that overlap, and one that stands alone. */
async function invited() {
  // A whole multiple of DAY, four to five days ahead, so the three times lie in the future at
  // whatever hour the test runs.
  const noon = Math.ceil(Date.now() / DAY) * DAY + 4 * DAY;
  const times = [noon, noon + 5 * MINUTE, noon + 5 * HOUR];
  const ids: number[] = [];
  for (const time of times) {
    const { body } = await platform.lever('POST /_test/meetings', {
      eventId,
      from: 'priya@example.com',
      to: ANNA,
      time: new Date(time).toISOString(),
    });
    ids.push(body.id);
  }
  const store = storeWith({ eventData: { event: { id: eventId, name: 'Longwave' } } });
  await store.dispatch(getMeetings.initiate({ eventId }));
  const shown = () =>
    getMeetings
      .select({ eventId })(store.getState())
      .data?.flatMap(({ id, status }) => {
        // Rows are named by their place in `ids`, as the server picks the ids. A meeting that was
        // not made here gives -1 and drops out.
        const at = ids.indexOf(id as number);
        return at < 0 ? [] : `${at} ${status}`;
      });
  return { store, ids, shown };
}

afterEach(() => platform.lever('DELETE /_test/rules'));

const all = ['0 PENDING', '1 PENDING', '2 PENDING'];

test('what is declined leaves its time free at once, unless something else takes it', async () => {
  const { store, ids, shown } = await invited();
  expect(shown()).toEqual(all);
  const answers = [ids[0], ids[2]].map((meetingId) =>
    store.dispatch(declineInvitation.initiate({ eventId, meetingId })),
  );
  // Read before the answers are awaited, so this is what the cache shows by itself. The first row
  // goes, as the second invitation takes its time; the third becomes a free slot.
  expect(shown()).toEqual(['1 PENDING', '2 FREE_TIMESLOT']);
  await Promise.all(answers);
});

test('refused answers take back what they showed, whichever comes first', async () => {
  const { store, ids, shown } = await invited();
  // The first answer is held back for 50 ms, so the second refusal is undone before it.
  await platform.lever('POST /_test/rules', { path: `${path}${ids[0]}`, status: 500, delayMs: 50 });
  await platform.lever('POST /_test/rules', { path: `${path}${ids[2]}`, status: 500 });
  // The list can't be fetched again either: what is shown at the end comes from the undoing and
  // not from a new answer.
  await platform.lever('POST /_test/rules', { path: '/scheduledMeetings?', cut: true });
  const answers = await Promise.all(
    [ids[0], ids[2]].map((meetingId) =>
      store.dispatch(cancelMeeting.initiate({ eventId, meetingId })),
    ),
  );
  expect(answers.map(({ error }) => Boolean(error))).toEqual([true, true]);
  expect(shown()).toEqual(all);
});

test('an id from a push stays within its part of the address', async () => {
  const { store } = await invited();
  const meetingId = '1/cancel?x=';
  await store.dispatch(declineInvitation.initiate({ eventId, meetingId }));
  const { body } = await platform.lever('GET /_test/calls?path=/decline');
  // Left as they are, the slash and the question mark would end the path at `/1/cancel` and turn
  // `/decline` into part of a query.
  expect(body.calls[0].path).toContain('/1%2Fcancel%3Fx%3D/decline');
});
