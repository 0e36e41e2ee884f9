/*
 * Runs the whole screen against a store, with the fetch of the events and the flow into an event
 * replaced by mocks. The tests look at the reasons given for an empty list, at the heading over
 * past events and at what happens to a press with and without a connection.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setConnected } from 'tests/platform/network';
import { storeWith } from 'tests/storeWith';
import type { EventGroup } from '@/api/records/eventGroups';
import { MyEvents } from '@/events/screens/MyEvents';
import type { EventGroupsState } from '@/events/types';
import { UPDATE_SEARCH_TERM_EVENTS } from '@/foundation/store/actionTypes';

/**
 * What the mocked fetch returns: an empty array is an answer without events, undefined a fetch
 * that failed. Jest lifts `jest.mock` above the imports and lets its factory use outer variables
 * only if their names begin with `mock`.
 */
let mockAnswer: EventGroup[] | undefined;
jest.mock('@/login/actions', () => ({ getMyEventsData: () => async () => mockAnswer }));

/**
 * Collects the payloads of the entries that were let through, in place of opening an event.
 */
const mockEntered: unknown[] = [];
jest.mock('@/events/services/goToEventFlow', () => ({
  goToEventFlow: ({ payload }: { payload: unknown }) => {
    mockEntered.push(payload);
    return [];
  },
}));

const Stack = createNativeStackNavigator();
const groups: EventGroup[] = [
  {
    configId: 7,
    appName: 'Acme',
    events: [],
    upcomingEvents: [{ id: 1, name: 'Spring', hideDates: true, datesPlaceholder: 'Soon' }],
    pastEvents: [{ id: 2, name: 'Autumn' }],
  },
];

/**
 * Groups go straight into the store, since the mocked fetch returns its answer without storing it.
 */
async function open(eventGroups: Partial<EventGroupsState> = {}) {
  const store = storeWith({ eventGroups });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="MyEvents" component={MyEvents as never} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets the fetch that starts on focus settle, so that the screen is past its opening state.
  await act(async () => {});
  return store;
}
beforeEach(() => {
  mockAnswer = [];
  setConnected(true);
});

test.each([
  { case: 'nobody registered', says: 'You have no events' },
  { case: 'the answer fails', gets: undefined, says: 'The events can’t be loaded right now' },
  { case: 'there is no connection', online: false, says: 'The events can’t be loaded right now' },
])('an empty list says why: $case', async ({ says, online = true, ...row }) => {
  // `in` tells a row with `gets: undefined` from one that has no `gets` and keeps the empty array.
  if ('gets' in row) mockAnswer = row.gets;
  setConnected(online);
  await open();
  expect(screen.getByText(says)).toBeTruthy();
  // The offer needs either events in the list or an active search, and here there is neither.
  expect(screen.queryByText("Don't see your event?")).toBeNull();
});

test('what is over stands under a heading, unless somebody searches', async () => {
  const store = await open({ eventGroups: groups });
  expect(screen.getByText('Soon')).toBeTruthy();
  expect(screen.getByRole('heading', { name: 'Past Events' })).toBeTruthy();

  // Neither event has this in its name. They are found by their group, Acme, whatever the case of
  // the letters.
  act(() => void store.dispatch({ type: UPDATE_SEARCH_TERM_EVENTS, payload: 'ACME' }));
  expect(screen.getByText('Autumn')).toBeTruthy();
  expect(screen.queryByText('Past Events')).toBeNull();
});

test('an event opens, but not without a connection', async () => {
  await open({ eventGroups: groups });
  const press = () => act(async () => fireEvent.press(screen.getByText('Spring')));
  setConnected(false);
  await press();
  expect(mockEntered).toEqual([]);

  setConnected(true);
  await press();
  // The 7 is the `configId` of the group that holds the event.
  expect(mockEntered).toMatchObject([{ eventGroupId: 7, event: { id: 1 } }]);
});
