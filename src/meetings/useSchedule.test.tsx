/*
 * Shows that a failed lookup of people is made good by a refresh: the first request for names is
 * refused, the refresh brings a new answer, and the lookup that follows fills the cache of single
 * people.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { meetingsPeopleService } from '@/meetings/services/meetingsPeopleService';
import { useSchedule } from '@/meetings/useSchedule';

const platform = localPlatform();
const { countOf } = signedIn(platform);

const PEOPLE = '/api/v2/people/events/78/userSearch';
const PRIYA = { eventId: 78, userProfileId: 1007 };

test('people who could not be looked up are, with the next answer', async () => {
  // Refuses one request only, so the second lookup gets through.
  await platform.lever('POST /_test/rules', { path: PEOPLE, status: 500, times: 1 });
  const store = storeWith({ eventData: { event: { id: 78, name: 'Summit' }, currentEventId: 78 } });
  const { result } = renderHook(() => useSchedule(), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  // Without this wait the check below could pass merely because nobody had been asked for yet.
  await waitFor(async () => expect(await countOf('POST', PEOPLE)).toBe(1));
  const { select } = meetingsPeopleService.endpoints.getPerson;
  // Reads the single person's entry, although the hook asks for many at once: `getPeople` writes
  // each one it finds there.
  const priya = () => select(PRIYA)(store.getState()).data;
  expect(priya()).toBeUndefined();

  // `void` keeps the promise from `act`, which would otherwise expect to be awaited. The meetings
  // may come back unchanged, so it is the time of the answer that sets off the new lookup.
  act(() => void result.current.refresh());
  await waitFor(() => expect(priya()).toMatchObject({ firstName: 'Priya' }));
});
