import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { served, shared } from 'tests/platform/files';
import { shownPage } from 'tests/platform/webView';
import { storeWith } from 'tests/storeWith';
import { OnSiteEngageTabView } from '@/events/screens/OnSiteEngageTabView';
import { setToastRef } from '@/foundation/toast';
import { openChat } from '@/messaging/actions';

/**
 * Holds the function that ends each chat command, so a test decides how long one runs. Jest lifts
 * `jest.mock` above the other code and lets its factory use only outer variables whose names start
 * with `mock`.
 */
const mockEnds: (() => void)[] = [];
jest.mock('@/messaging/actions', () => ({
  openChat: jest.fn(() => () => new Promise<void>((resolve) => mockEnds.push(resolve))),
}));

const BADGE = 'https://acme.com/badge.pdf';
const toasts: unknown[] = [];
const chatWith = (accountEmail: string) => ({ eventType: 'chatClicked', accountEmail });
const chats = () => jest.mocked(openChat).mock.calls.map(([email]) => email);

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * The default wait equals the view's 500 ms burst, so the message is acted on before this returns.
 * A shorter wait leaves it pending.
 */
async function post(message: unknown, ms = 500) {
  shownPage.props?.onMessage?.(JSON.stringify(message));
  await wait(ms);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(openChat).mockClear();
  toasts.length = 0;
  shared.length = 0;
  setToastRef({ showMessage: (message) => toasts.push(message), show() {}, close() {} });
  const colors = { mainColor: `#000"};</script><script>steal('\u2028')//` };
  const store = storeWith({
    eventData: { rivoTimelineLink: 'https://acme.com/timeline' },
    eventGroupConfig: { lightModeColors: colors as never },
  });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <OnSiteEngageTabView />
      </NavigationContainer>
    </Provider>,
  );
  await wait(0);
});
afterEach(() => jest.useRealTimers());

test('of two quick messages the later one counts, and none while a command runs', async () => {
  // Ann's timer has run 200 of its 500 ms when Ben's message clears it, so only Ben's fires, at
  // 700 ms.
  await post(chatWith('ann@example.com'), 200);
  await post(chatWith('ben@example.com'));
  expect(chats()).toEqual(['ben@example.com']);

  await post(chatWith('chloe@example.com'));
  await post(chatWith('diego@example.com'));
  expect(chats()).toEqual(['ben@example.com']);

  // Ends Ben's command, which frees the way for Eve. Functions already called stay in the list, as
  // resolving a promise twice does nothing.
  mockEnds.forEach((end) => void end());
  await post(chatWith('eve@example.com'));
  expect(chats()).toEqual(['ben@example.com', 'eve@example.com']);
  mockEnds.forEach((end) => void end());
});

test.each([
  { message: BADGE, isShared: true },
  { message: 'http://acme.com/gone.pdf', isShared: false },
  { message: 'file:///data/secrets', isShared: false },
  { message: { url: BADGE }, isShared: false },
])('a file at $message is shared: $isShared', async ({ message, isShared }) => {
  // The `file:` address is served too, so its refusal can't come from a missing file.
  served.add(BADGE).add('file:///data/secrets');
  await post(message);
  expect(shared).toHaveLength(isShared ? 1 : 0);
  expect(toasts).toEqual(isShared ? [] : ['Timeline command failed']);
});

test("a group's colour reaches the page as a text, whatever it holds", () => {
  const script = shownPage.props?.scriptBefore ?? '';
  expect(script).not.toMatch(/<|\u2028/);
  const page: { brandingConfiguration?: Record<string, unknown> } = {};
  // The script gets a plain object as its `window`, so what it assigns can be read back from
  // there.
  new Function('window', script)(page);
  expect(page.brandingConfiguration).toMatchObject({
    isDarkMode: false,
    mainColor: `#000"};</script><script>steal('\u2028')//`,
  });
});
