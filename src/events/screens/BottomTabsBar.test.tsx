/*
 * Draws the bar with a store and a navigation container around it, presses what a person would
 * press, and then reads the pages, the selected tab and the store. Covered are the sharing out of
 * tabs between the bar and More, the row remembered under More, and the blocking of the splash by
 * the community.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import type { EventTab } from '@/api/records/events';
import { Text } from '@/components/text/Text';
import { BottomTabsBar } from '@/events/screens/BottomTabsBar';
import type { OfTab } from '@/events/types';
import { tabsSelector } from '@/foundation/event/selectors';

const Page = ({ tab }: OfTab) => <Text>{`${tab.mobileName} page`}</Text>;

/**
 * A bare name becomes a `custom` tab with its position as id; an object goes in unchanged, for a
 * test that needs another type. The tabs pass through `tabsSelector` because the bar works with
 * named tabs, not with the raw ones in the store.
 */
function open(...names: (string | EventTab)[]) {
  const tabs = names.map((tab, id) =>
    typeof tab === 'string' ? { id, type: 'custom', mobileName: tab } : tab,
  );
  const store = storeWith({ eventData: { tabs } });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <BottomTabsBar tabs={tabsSelector(store.getState())} screens={{ custom: Page }} />
      </NavigationContainer>
    </Provider>,
  );
  return store;
}
/**
 * Without `selected` the tab is found whether it is selected or not.
 */
const tab = (name: string, selected?: boolean) => screen.getByRole('tab', { name, selected });

test('five tabs have their places in the bar', () => {
  open('Home', 'Agenda', 'Speakers', 'Polls', 'Map');
  fireEvent.press(tab('Map', false));
  expect(tab('Map', true)).toBeTruthy();
  expect(screen.queryByRole('tab', { name: 'More' })).toBeNull();
});

test('a single tab needs no bar', () => {
  open('Home');
  expect(screen.getByText('Home page')).toBeTruthy();
  expect(screen.queryByRole('tab')).toBeNull();
});

test('of six tabs the last two are listed under More', () => {
  const store = open('Home', 'Agenda', 'Speakers', 'Polls', 'Map', 'Shop');
  const chosenRow = () => store.getState().eventTabs.tabIndex;
  const row = (name: string) => screen.getByRole('button', { name });
  // Shop has a route from the start, but neither its name nor its page is on the screen yet.
  expect(screen.queryByText('Shop')).toBeNull();

  fireEvent.press(tab('More'));
  fireEvent.press(row('Shop'));
  expect(screen.getByText('Shop page')).toBeTruthy();
  expect(tab('More', true)).toBeTruthy();
  // The index counts within the list under More: Map is 0 and Shop is 1.
  expect(chosenRow()).toBe(1);

  fireEvent.press(row('Back'));
  expect(row('Shop')).toBeTruthy();
  expect(chosenRow()).toBeNull();

  fireEvent.press(row('Shop'));
  // Leaving by the bar has to forget the row just as Back does.
  fireEvent.press(tab('Agenda'));
  expect(screen.getByText('Agenda page')).toBeTruthy();
  expect(chosenRow()).toBeNull();
});

test('no splash comes while the community is open', () => {
  // `screens` has no entry for `community`, so the tab shows the custom page. The splash depends
  // on the type alone.
  const store = open('Home', { id: 7, type: 'community', mobileName: 'People' });
  const isBlocked = () => store.getState().eventSplash.isSplashBlocked;
  fireEvent.press(tab('People'));
  expect(isBlocked()).toBe(true);
  fireEvent.press(tab('Home'));
  expect(isBlocked()).toBe(false);
});
