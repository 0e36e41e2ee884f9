/*
 * Counts how often the page is loaded when it keeps giving the same answer about its player.
 */
import { act, render } from '@testing-library/react-native';
import { shownPage } from 'tests/platform/webView';
import { TarvoVideoWebView } from '@/agenda/components/video/TarvoVideoWebView';

// Each answer is given ten times, so 6 is the first load and five retries. Text that isn't JSON
// asks for none.
test.each([
  { says: '{"hasVideoContainer":true}', loads: 1 },
  { says: '{"hasVideoContainer":false}', loads: 6 },
  { says: '{"title":"Sign in"}', loads: 6 },
  { says: 'loaded', loads: 1 },
])('a page that says $says each time is loaded $loads times', ({ says, loads }) => {
  render(<TarvoVideoWebView url="https://player.example" />);
  act(() => {
    for (let time = 0; time < 10; time += 1) shownPage.props?.onMessage?.(says);
  });
  expect(shownPage.done).toHaveLength(loads);
});
