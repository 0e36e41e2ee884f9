/*
 * Tests how `useAttendee` finds a person by id in either source of people. Each test runs once for
 * the classic community and once for the people directory, and the event's configuration in the
 * store decides which of them is asked. `open` renders the hook with a new store and gives back
 * its result and a mock for `onNobody`.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { toasts } from 'tests/onScreen';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { useAttendee } from '@/community/components/attendee/useAttendee';
import { errors } from '@/foundation/texts';

const platform = localPlatform();
signedIn(platform);
beforeEach(() => platform.lever('DELETE /_test/rules'));

/**
 * One flag sets all three settings: true leads to the people directory, false to the classic
 * community.
 */
const configs = (has: boolean) => ({ enabled: has, available: has, features: { community: has } });

function open(attendeeId: number, venueConfigs: ReturnType<typeof configs>) {
  const event = { id: 77, name: 'Longwave' };
  const store = storeWith({ eventData: { event, currentEventId: 77, venueConfigs } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const onNobody = jest.fn();
  const { result } = renderHook(() => useAttendee({ attendeeId, onNobody }), { wrapper });
  return { result, onNobody };
}

const kinds = [
  { kind: 'classic community', path: '/community/', venueConfigs: configs(false) },
  { kind: 'people directory', path: '/people/', venueConfigs: configs(true) },
];

test.each(kinds)('the $kind is asked for who is not on the device', async ({ venueConfigs }) => {
  const { result, onNobody } = open(1007, venueConfigs);
  await waitFor(() => expect(result.current).toMatchObject({ id: 1007, firstname: 'Priya' }));
  expect(onNobody).not.toHaveBeenCalled();
});

test.each(kinds)('the $kind says when there is nobody', async ({ venueConfigs }) => {
  const { result, onNobody } = open(999_999, venueConfigs);
  await waitFor(() => expect(onNobody).toHaveBeenCalledTimes(1));
  expect(result.current).toBeUndefined();
  expect(toasts).toEqual([errors.attendeeNotFound]);
});

test.each(kinds)(
  'the $kind that fails is not taken for one without them',
  async ({ path, venueConfigs }) => {
    // Only the path of the source under test fails, so the error also shows that this source was
    // asked.
    await platform.lever('POST /_test/rules', { path, status: 500 });
    const { onNobody } = open(1007, venueConfigs);
    await waitFor(() => expect(onNobody).toHaveBeenCalledTimes(1));
    // `onNobody` is called once in this case too, so the toast is what tells a failure from a
    // person who doesn't exist.
    expect(toasts).toEqual([errors.generalError]);
  },
);
