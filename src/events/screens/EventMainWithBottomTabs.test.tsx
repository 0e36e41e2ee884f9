/*
 * Mounts the root of an event in a stack beside a plain screen called `MainStack`, which shows
 * when the event has been left. The child prints the unique names of the tabs it is given, so
 * their order can be read as one text.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { Text } from '@/components/text/Text';
import { EventMainWithBottomTabs } from '@/events/screens/EventMainWithBottomTabs';
import { featureFlagKeys } from '@/foundation/flags/featureFlags';
import { FlagsContext } from '@/foundation/flags/LaunchDarklyProvider';
import { GET_EVENT_TABS_OFFLINE } from '@/foundation/store/actionTypes';

const Stack = createNativeStackNavigator();

/**
 * The tabs are in the store before the first drawing, so nothing has to be fetched for them. The
 * flag for the on-site tab is off unless a test asks for it.
 */
function open(names: string[], hasOnSiteTab = false) {
  const tabs = names.map((mobileName, id) => ({ id, type: 'custom', mobileName }));
  const store = storeWith({ eventData: { event: { id: 5, name: 'Longwave' }, tabs } });
  const flags = { [featureFlagKeys.hasRivoIntegration]: hasOnSiteTab };
  render(
    <Provider store={store}>
      <FlagsContext.Provider value={{ flags }}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="EventMain">
              {() => (
                <EventMainWithBottomTabs>
                  {(shown) => <Text>{shown.map(({ uniqueName }) => uniqueName).join()}</Text>}
                </EventMainWithBottomTabs>
              )}
            </Stack.Screen>
            <Stack.Screen name="MainStack">{() => <Text>My Events</Text>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </FlagsContext.Provider>
    </Provider>,
  );
  return store;
}

// The tab goes in after the first two. With a single tab there is no second to wait for, so it
// follows directly.
test.each([
  { names: ['Home', 'Agenda', 'Speakers'], shown: 'Home,Agenda,rivo,Speakers' },
  { names: ['Home'], shown: 'Home,rivo' },
])('the on-site tab takes the third place: $shown', ({ names, shown }) => {
  open(names, true);
  expect(screen.getByText(shown)).toBeTruthy();
});

test('only an event without any tab is left when they fail to load', () => {
  for (const { names, isLeft } of [
    { names: ['Home', 'Agenda'], isLeft: false },
    { names: [], isLeft: true },
  ]) {
    // `screen` follows the latest `render`, so the second round doesn't read the first one's tree.
    const store = open(names);
    // The focus effect has already run; 5 is the id that `open` gives the event.
    expect(store.getState().eventSplash.focusedEventId).toBe(5);
    act(() => void store.dispatch({ type: GET_EVENT_TABS_OFFLINE }));
    expect(Boolean(screen.queryByText('My Events'))).toBe(isLeft);
    // Leaving takes the focus from the event, and the cleanup of the focus effect blocks the
    // splash. An event that stays open keeps it unblocked.
    expect(store.getState().eventSplash.isSplashBlocked).toBe(isLeft);
  }
});
