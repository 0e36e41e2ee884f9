/*
 * Renders a list of 40 rows that follows its end, scrolls it to a chosen distance from that end,
 * then halves its height as an opening keyboard would. The count of `scrollToEnd` calls after that
 * tells whether the list kept to its end. FlashList's measuring functions are replaced with fixed
 * sizes, because nothing is laid out in a test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { RecyclingList } from './index.native';

const SCREEN = { x: 0, y: 0, width: 390, height: 600 };
const ROW = 60;
const rows = Array.from({ length: 40 }, (_, at) => `Message ${at}`);

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => SCREEN,
  measureFirstChildLayout: () => SCREEN,
  measureItemLayout: () => ({ ...SCREEN, height: ROW }),
}));

// The kit scrolls once more when 100 ms have passed since the last scroll, as on a busy machine.
beforeEach(() => void jest.spyOn(Date, 'now').mockReturnValue(0));
afterEach(() => jest.restoreAllMocks());

test.each([
  { who: 'reads the newest messages', below: 0, follows: true },
  { who: 'reads older ones', below: 900, follows: false },
])('when the keyboard opens, who $who goes on there', async ({ below, follows }) => {
  await render(
    <RecyclingList
      followsEnd
      data={rows}
      keyExtractor={(row) => row}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  const list = screen.UNSAFE_getByType(ScrollView);
  const contentSize = { width: SCREEN.width, height: rows.length * ROW };
  // 40 rows of 60 make 2400 points, so the end is at offset 1800, and 900 above it is offset 900.
  const contentOffset = { x: 0, y: contentSize.height - SCREEN.height - below };
  await act(() =>
    fireEvent.scroll(list, {
      nativeEvent: { contentOffset, contentSize, layoutMeasurement: SCREEN },
    }),
  );
  const { scrollToEnd } = list.instance;
  // Drops the calls from mounting and scrolling, so that only those caused by the new height
  // count.
  jest.mocked(scrollToEnd).mockClear();
  await act(() =>
    fireEvent(list, 'layout', { nativeEvent: { layout: { ...SCREEN, height: 300 } } }),
  );
  // Gives a delayed scroll time to happen, which also matters where none is expected.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(scrollToEnd).toHaveBeenCalledTimes(follows ? 1 : 0);
});
