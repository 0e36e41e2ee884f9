import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import type { Routes } from '@/foundation/navigation/routes';
import { refreshSchedule } from '@/meetings/actions';
import { useMeeting } from '@/meetings/components/meeting/useMeeting';
import { meetingsApi } from '@/meetings/services/meetingsApi';
import type { TimedMeeting } from '@/meetings/types';

const platform = localPlatform();
signedIn(platform);

const eventId = 78;
const { getMeetings, getMeetingById, cancelMeeting } = meetingsApi.endpoints;

/** A schedule, and one meeting on it. */
async function scheduled(status: TimedMeeting['status']) {
  const store = storeWith({
    eventData: { event: { id: eventId, name: 'Summit' }, currentEventId: eventId },
  });
  const { data = [] } = await store.dispatch(getMeetings.initiate({ eventId }));
  const [meeting] = data.filter((one) => one.status === status);
  const open = (params: Routes['SingleMeeting']) =>
    renderHook(() => useMeeting({ key: '', name: 'SingleMeeting', params }), {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    }).result;
  return { store, meeting, open };
}

afterEach(() => platform.lever('DELETE /_test/rules'));

test('a meeting is off once the server says so, and not before, whatever led to it', async () => {
  const { store, meeting, open } = await scheduled('SCHEDULED');
  const pages = [
    open({ meeting }),
    open({ meetingId: String(meeting.id), type: 'push', page_type: 'From_Push_Notification' }),
  ];
  const shown = () => pages.map(({ current }) => current.meeting);
  const held = () => getMeetings.select({ eventId })(store.getState()).data;
  await waitFor(() => expect(shown()).toEqual([meeting, meeting]));

  await platform.lever('POST /_test/rules', { path: '/cancel', status: 500, delayMs: 200 });
  const refused = store.dispatch(cancelMeeting.initiate({ eventId, meetingId: meeting.id }));
  await waitFor(() => expect(held()).not.toContainEqual(meeting));
  expect(shown()).toEqual([meeting, meeting]);
  await refused;

  await platform.lever(`POST /_test/meetings/${meeting.id}/cancel`, { by: 'priya@example.com' });
  act(() => void store.dispatch(refreshSchedule()));
  await waitFor(() => expect(shown()).toEqual([undefined, undefined]));
});

test('on a dead line the schedule knows better than a page that was open before', async () => {
  const { store, meeting, open } = await scheduled('PENDING');
  const target = { eventId, meetingId: meeting.id };
  await store.dispatch(getMeetingById.initiate(target)).unwrap();
  const accepted: TimedMeeting = { ...meeting, status: 'SCHEDULED' };

  await platform.lever('POST /_test/rules', { path: `/${meeting.id}`, cut: true });
  const page = open({ meeting: accepted });
  await waitFor(() => expect(getMeetingById.select(target)(store.getState()).isError).toBe(true));
  expect(page.current.meeting).toEqual(accepted);
});
