/*
 * Checks the phone's `WebView` with the native view mocked: each test renders the component, takes
 * the props that the mock was last given and calls one as the system would. That covers which
 * pages are heard, and that a page whose process has ended is mounted anew.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));
const { WebView } = jest.requireActual<typeof import('./index.native')>('./index.native');

const nativePage = NativeWebView as unknown as jest.Mock;

// Whole origins are compared, so another path still counts, while another scheme or a longer host
// doesn't. An empty address has no origin at all.
test.each([
  { url: 'https://timeline.example/people?page=2', heard: ['chat'] },
  { url: 'https://timeline.example', heard: ['chat'] },
  { url: 'https://timeline.example.evil.example/', heard: [] },
  { url: 'http://timeline.example/', heard: [] },
  { url: 'about:blank', heard: [] },
  { url: '', heard: [] },
])('of a page at "$url", a phone hears $heard', async ({ url, heard }) => {
  const onMessage = jest.fn();
  await render(
    <WebView
      address="https://timeline.example/events/77"
      title="Web page"
      onMessage={onMessage}
      renderLoading={() => <View />}
    />,
  );
  const [props] = nativePage.mock.lastCall;
  props.onMessage({ nativeEvent: { url, data: 'chat' } });
  expect(onMessage.mock.calls.flat()).toEqual(heard);
});

test.each([
  { phone: 'an iPhone', event: 'onContentProcessDidTerminate' },
  { phone: 'Android', event: 'onRenderProcessGone' },
])('a page that $phone has ended for lack of memory opens again', ({ event }) => {
  const opened = jest.fn();
  // An effect without dependencies runs once for each mount, so a second call proves a new `key`;
  // drawing the same view again would leave the count at 1.
  nativePage.mockImplementation(() => {
    useEffect(() => opened(), []);
    return null;
  });
  render(<WebView address="https://acme.com" title="Web page" renderLoading={() => <View />} />);
  act(() => nativePage.mock.lastCall[0][event]());
  expect(opened).toHaveBeenCalledTimes(2);
});
