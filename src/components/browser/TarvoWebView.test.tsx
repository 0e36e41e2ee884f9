import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  Keyboard,
  KeyboardAvoidingView,
  type KeyboardEvent,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import { Provider } from 'react-redux';
import { installAppsFor, openedAddresses } from 'tests/platform/links';
import { setConnected } from 'tests/platform/network';
import { shownPage } from 'tests/platform/webView';
import { storeWith } from 'tests/storeWith';
import { getEventTabsData } from '@/api/eventTabs';
import { TarvoWebView, type TarvoWebViewProps } from '@/components/browser/TarvoWebView';
import { Text } from '@/components/text/Text';
import { setToastRef } from '@/foundation/toast';

jest.mock('@/api/eventTabs', () => ({ getEventTabsData: jest.fn(() => ({ type: 'tabs' })) }));

const Stack = createNativeStackNavigator();
const toasts: unknown[] = [];
const page = () => {
  if (!shownPage.props) throw new Error('No page is shown');
  return shownPage.props;
};
const settle = () => act(async () => {});
const navigation = createNavigationContainerRef<{ Page: undefined; Other: undefined }>();

async function open(props: TarvoWebViewProps) {
  render(
    <Provider store={storeWith()}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Page">{() => <TarvoWebView {...props} />}</Stack.Screen>
          <Stack.Screen name="Other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
}

const at = (url: string) => ({ url, canGoBack: true, canGoForward: false });
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

beforeEach(() => {
  shownPage.props = undefined;
  toasts.length = 0;
  setConnected(true);
  setToastRef({ showMessage: (message) => toasts.push(message), show() {}, close() {} });
});
afterEach(() => jest.restoreAllMocks());

test('a page loads once when it opens, and again when the person comes back to it online', async () => {
  await open({ url: 'acme.com' });
  expect(page().address).toBe('https://acme.com');
  expect(shownPage.done).toEqual(['load']);

  const comeBack = async () => {
    await act(async () => navigation.navigate('Other'));
    shownPage.done = [];
    await act(async () => navigation.goBack());
  };
  await comeBack();
  expect(shownPage.done).toEqual(['load']);
  act(() => setConnected(false));
  await comeBack();
  expect(shownPage.done).toEqual([]);
});

test.each([
  { address: 'https://acme.com/?next=http://b.com', loads: true, opens: [] },
  { address: 'blob:https://acme.com/1', loads: true, opens: [] },
  { address: 'about:blank', loads: true, opens: [] },
  { address: 'http://acme.com', loads: false, opens: ['http://acme.com'] },
  { address: 'mailto:anna@acme.com', loads: false, opens: ['mailto:anna@acme.com'] },
  { address: 'unknown://acme', loads: false, opens: [] },
  { address: 'file:///data/secrets', loads: false, opens: [] },
])('a page that leads to $address', async ({ address, loads, opens }) => {
  installAppsFor();
  await open({ url: 'acme.com' });
  expect(page().mayLoad?.(address)).toBe(loads);
  await settle();
  expect(openedAddresses).toEqual(opens);
});

test('the arrows follow the page, unless somebody else does', async () => {
  await open({ url: 'acme.com' });
  expect(screen.getByRole('button', { name: 'Back' })).toBeDisabled();
  act(() => page().onPageChange?.(at('https://acme.com/2')));
  await press('Back');
  expect(shownPage.done).toEqual(['load', 'back']);
  expect(screen.getByRole('button', { name: 'Forward' })).toBeDisabled();

  const onNavigationStateChange = jest.fn();
  await open({ url: 'acme.com', onNavigationStateChange });
  act(() => page().onPageChange?.(at('https://acme.com/2')));
  expect(onNavigationStateChange).toHaveBeenCalledWith(at('https://acme.com/2'));
  expect(screen.getByRole('button', { name: 'Back' })).toBeDisabled();
});

test('"Reload" needs a connection, and also fetches the tabs of the event', async () => {
  await open({ url: 'acme.com' });
  await press('Reload');
  expect(shownPage.done).toEqual(['load', 'reload']);
  expect(getEventTabsData).toHaveBeenCalledTimes(1);
  act(() => setConnected(false));
  await press('Reload');
  expect(shownPage.done).toEqual(['load', 'reload']);
  expect(toasts).toEqual(['No internet connection']);
});

test('offline, a page that never loaded gives way to what the caller shows', async () => {
  setConnected(false);
  await open({ url: 'acme.com', renderOfflineView: () => <Text>You are offline</Text> });
  expect(screen.getByText('You are offline')).toBeTruthy();
  act(() => setConnected(true));
  act(() => page().onLoadEnd?.());
  act(() => setConnected(false));
  expect(screen.queryByText('You are offline')).toBeNull();
});

test('on Android, a viewer shows each PDF that a page leads to', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const pdf = 'https://acme.com/plan.pdf?hall=3&day=1#page=2';
  const viewer = /^https:\/\/.+\/gview\?embedded=true&url=([^&#]+)/;
  const follow = (url: string) => act(() => page().onPageChange?.(at(url)));

  await open({ url: 'acme.com' });
  follow(pdf);
  const first = page().address ?? '';
  expect(decodeURIComponent(viewer.exec(first)?.[1] ?? '')).toBe(pdf);
  follow(first);
  expect(page().address).toBe(first);

  await press('Back');
  follow(pdf); // the same one once more, which the web view must notice
  expect(page().address).toMatch(viewer);
  expect(page().address).not.toBe(first);
});

test.each([
  { phone: 'android', isModal: false, room: 250 },
  { phone: 'android', isModal: true, room: 0 }, // the modal has made it
  { phone: 'ios', isModal: false, room: 0 }, // the web view does
] as const)(
  'on $phone, in a modal: $isModal, a page makes $room room for the keyboard',
  async (row) => {
    jest.replaceProperty(Platform, 'OS', row.phone);
    const listen = jest.spyOn(Keyboard, 'addListener');
    await open({ url: 'acme.com', isModal: row.isModal });
    const area = screen.UNSAFE_getByType(KeyboardAvoidingView);
    const [view] = area.findAllByType(View);
    const layout = { y: 0, height: 700 - area.props.keyboardVerticalOffset };
    fireEvent(view, 'layout', { persist() {}, nativeEvent: { layout } });
    const keyboard = { duration: 0, endCoordinates: { screenY: 450 } } as KeyboardEvent;
    await act(async () => {
      for (const [event, tell] of listen.mock.calls) if (event.endsWith('Show')) tell(keyboard);
    });
    expect(StyleSheet.flatten(view.props.style).paddingBottom).toBe(row.room);
  },
);
