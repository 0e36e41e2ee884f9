/*
 * Checks what the widget shows while the timeline loads, when it comes and when it doesn't. The
 * web view is a mock: shownPage carries its props, and the tests speak for the page by calling
 * onMessage with a text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openedAddresses } from 'tests/platform/links';
import { shownPage } from 'tests/platform/webView';
import { storeWith } from 'tests/storeWith';
import { TweetsWidget } from '@/engagement/embeds/TweetsWidget';
import { timelinePage } from '@/engagement/timelinePage';

// Cleared, so that undefined at the end of a test means that no web view was rendered.
beforeEach(() => {
  shownPage.props = undefined;
});

const show = (twitterHandle: string, shouldHideOnError = false) =>
  render(
    <Provider store={storeWith()}>
      <TweetsWidget twitterHandle={twitterHandle} shouldHideOnError={shouldHideOnError} />
    </Provider>,
  );
const pageSays = (text: string) => act(() => shownPage.props?.onMessage?.(text));

test('posts that come take the place of the spinner', () => {
  show('longwave');
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  pageSays('loaded');
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(screen.queryByText('Browse on X')).toBeNull();
});

// The handle is given with its @ here, which has to be gone from the address.
test('where they don’t come, a button leads to them', async () => {
  show('@longwave');
  pageSays('timeout error');
  await act(async () => fireEvent.press(screen.getByText('Browse on X')));
  expect(openedAddresses).toEqual(['https://x.com/longwave']);
});

test('a page that can do without them shows nothing then', () => {
  show('longwave', true);
  pageSays('timeout error');
  expect(screen.toJSON()).toBeNull();
});

test('without an account there is no page', () => {
  show('');
  expect(shownPage.props).toBeUndefined();
});

// Of the handle only scriptsteal is left in the link, and the page holds a single script tag
// although both values bring one.
test('no account and no colour gets out of its place in the page', () => {
  const handle = '"><script>steal()</script>';
  const page = timelinePage({ handle, colorMode: 'dark', background: 'red"><script>' });
  expect(page.match(/<script>/g)).toHaveLength(1);
  expect(page).toContain('data-theme="dark"');
  expect(page).toContain('href="https://x.com/scriptsteal?');
});
