/*
 * Draws the component over a fixed store and checks what reaches crash reporting, analytics and
 * monitoring. The calls are read from a mock and from the shared list of what the services heard.
 */
import { configureStore } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { heard } from 'tests/platform/telemetry';
import { SetupSessionIdentityForTrackingSystems } from '@/foundation/tracking/SetupSessionIdentityForTrackingSystems';
import { crashReporting } from '@/platform/crashReporting';

const anna = { id: 12, primaryEmail: 'anna@example.com' };

function startWith(userProfileData: object) {
  const state = {
    userProfile: { firstName: 'Anna', lastName: 'Lee', userProfileData },
    eventData: { event: { id: 77, name: 'Sea Summit' } },
    eventGroupConfig: { accountId: 70 },
    tickets: { tickets: [{ id: 1002003004 }, { id: 1002003005 }] },
  };
  render(
    <Provider store={configureStore({ reducer: () => state })}>
      <SetupSessionIdentityForTrackingSystems />
    </Provider>,
  );
}

beforeEach(() => {
  // Emptied in place, because the list is imported and shared with whatever writes to it.
  heard.length = 0;
  jest.mocked(crashReporting.setAttributes).mockClear();
});

test('the services know who uses the app, but no ticket numbers', () => {
  startWith(anna);
  expect(crashReporting.setAttributes).toHaveBeenCalledWith({
    userId: '12',
    firstName: 'Anna',
    lastName: 'Lee',
    primaryEmail: 'anna@example.com',
    eventId: '77',
    tickets: '…004,…005',
  });
  expect(heard).toContainEqual(['analytics.setUserId', '12']);
  const { primaryEmail: email } = anna;
  expect(heard).toContainEqual(['monitoring.setUser', { id: '12', name: 'Anna Lee', email }]);
  // Both ticket ids begin with these digits, so even one whole id in any recorded call fails here.
  expect(JSON.stringify(heard)).not.toContain('1002003');
});

test('nobody is made up before a person is known', () => {
  // Without an id the user counts as 0 and the identity effect returns, although names and event
  // are already in the store.
  startWith({});
  expect(crashReporting.setAttributes).not.toHaveBeenCalled();
  expect(heard).toEqual([]);
});
