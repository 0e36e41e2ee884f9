/*
 * Checks that an open list item changes its date text when the day changes, with no new props.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { ChatListItem } from '@/components/conversation/ChatListItem';
import { HOUR } from '@/foundation/time/timestamps';

test('a message of today becomes one of yesterday while the list stays open', () => {
  const sent = new Date(2024, 2, 13, 9, 5).getTime();
  jest.useFakeTimers({ now: sent + HOUR });
  render(
    <Provider store={storeWith()}>
      <ChatListItem timestamp={sent} onPress={() => {}} />
    </Provider>,
  );
  screen.getByText('9:05am');
  // From 9:05am, 16 hours lead to 1:05am the next day. Moving the clock fires no timers; advancing
  // it does.
  jest.setSystemTime(sent + 16 * HOUR);
  act(() => jest.advanceTimersByTime(1000));
  screen.getByText('Yesterday');
});
