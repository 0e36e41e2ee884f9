import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { Text } from '@/components/Text';
import { BottomTabsBar } from '@/events/screens/BottomTabsBar';
import type { OfTab } from '@/events/types';
import { tabsSelector } from '@/foundation/event/selectors';

const Page = ({ tab }: OfTab) => <Text>{`${tab.mobileName} page`}</Text>;

function open(names: string[]) {
  const tabs = names.map((mobileName, id) => ({ id, type: 'custom', mobileName }));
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
test('five tabs have their places in the bar', () => {
  open(['Home', 'Agenda', 'Speakers', 'Polls', 'Map']);
  expect(screen.getByText('Map')).toBeTruthy();
  expect(screen.queryByText('More')).toBeNull();
});

test('of six tabs the last two are listed under More', () => {
  const store = open(['Home', 'Agenda', 'Speakers', 'Polls', 'Map', 'Shop']);
  expect(screen.queryByText('Shop')).toBeNull();

  fireEvent.press(screen.getByText('More'));
  fireEvent.press(screen.getByText('Shop'));
  expect(screen.getByText('Shop page')).toBeTruthy();
  expect(store.getState().eventTabs.tabIndex).toBe(1);

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.getByText('Shop')).toBeTruthy();
  expect(store.getState().eventTabs.tabIndex).toBeNull();

  fireEvent.press(screen.getByText('Shop'));
  fireEvent.press(screen.getByText('Agenda'));
  expect(screen.getByText('Agenda page')).toBeTruthy();
  expect(store.getState().eventTabs.tabIndex).toBeNull();
});
