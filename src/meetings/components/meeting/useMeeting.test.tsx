import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { refreshSchedule } from '@/meetings/actions';
import { useMeeting } from '@/meetings/components/meeting/useMeeting';
import { meetingsApi } from '@/meetings/services/meetingsApi';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const platform = localPlatform();
signedIn(platform);

const eventId = 78;
const { getMeetings, cancelMeeting } = meetingsApi.endpoints;

test('a meeting of the schedule is off once the server says so, and not before', async () => {
  const store = storeWith({
    eventData: { event: { id: eventId, name: 'Summit' }, currentEventId: eventId },
  });
  const { data = [] } = await store.dispatch(getMeetings.initiate({ eventId }));
  const [passed] = data.filter(({ status }) => status === 'SCHEDULED');
  const route = { key: '', name: 'SingleMeeting' as const, params: { meeting: passed } };
  const { result } = renderHook(() => useMeeting(route), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const held = () => getMeetings.select({ eventId })(store.getState()).data;

  await platform.lever('POST /_test/rules', { path: '/cancel', status: 500, delayMs: 200 });
  const target = { eventId, meetingId: passed.id };
  const refused = store.dispatch(cancelMeeting.initiate(target));
  await waitFor(() => expect(held()).not.toContainEqual(passed));
  expect(result.current.meeting).toEqual(passed);
  await refused;

  await platform.lever(`POST /_test/meetings/${passed.id}/cancel`, { by: 'priya@example.com' });
  act(() => void store.dispatch(refreshSchedule()));
  await waitFor(() => expect(result.current.meeting).toBeUndefined());
});
