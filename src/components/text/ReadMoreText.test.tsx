import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { ReadMoreText } from '@/components/text/ReadMoreText';

const onReady = jest.fn();
const TEXT = 'Ten lines of text';

/** Plays the layouts of the text: a width and a height each. */
function lay(...layouts: [number, number][]) {
  onReady.mockClear();
  render(
    <Provider store={storeWith()}>
      <ReadMoreText onReady={onReady}>{TEXT}</ReadMoreText>
    </Provider>,
  );
  for (const [width, height] of layouts) {
    fireEvent(screen.getByText(TEXT), 'layout', { nativeEvent: { layout: { width, height } } });
  }
}

test.each<[string, [number, number][]]>([
  [
    'fits its lines',
    [
      [300, 40],
      [300, 40],
    ],
  ],
  [
    'gets lower because the phone was turned',
    [
      [300, 40],
      [300, 40],
      [600, 20],
    ],
  ],
])('a text that %s shows no way to read on', (_, layouts) => {
  lay(...layouts);
  expect(screen.queryByRole('button')).toBeNull();
  expect(onReady).not.toHaveBeenCalled();
});

test('a longer text is revealed and hidden again', () => {
  lay([300, 200], [300, 80], [300, 80]);
  expect(onReady).toHaveBeenCalledTimes(1);
  const lines = () => screen.getByText(TEXT).props.numberOfLines;
  expect(lines()).toBe(4);
  fireEvent.press(screen.getByText('Read more'));
  expect(lines()).toBeUndefined();
  fireEvent.press(screen.getByText('Hide'));
  expect(lines()).toBe(4);
});
