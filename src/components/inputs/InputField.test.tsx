/*
 * Checks when the text field offers its clear button and where its counter shows. Each case
 * renders the field inside a store and finds its parts by what a screen reader would call them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { InputField, type InputFieldProps } from '@/components/inputs/InputField';

const show = (field: InputFieldProps) =>
  render(
    <Provider store={storeWith()}>
      <InputField {...field} />
    </Provider>,
  );

test.each<[string, InputFieldProps, boolean]>([
  ['a text', { value: 'Anna' }, true],
  ['no text', { value: '' }, false],
  ['a text to start from', { defaultValue: 'Anna' }, true],
  ['a text that is fixed', { value: 'Anna', isDisabled: true }, false],
  ['a text without a way to clear it', { value: 'Anna', showResetIcon: false }, false],
])('a field with %s can be cleared: %3$s', (_, field, canBeCleared) => {
  const onChangeText = jest.fn();
  show({ ...field, onChangeText });
  const clear = screen.queryByRole('button', { name: 'Clear' });
  expect(!!clear).toBe(canBeCleared);
  if (clear) fireEvent.press(clear);
  // One press has to report one empty text; a field that can't be cleared reports nothing.
  expect(onChangeText.mock.calls).toEqual(canBeCleared ? [['']] : []);
});

test('without a label the counter comes with the second line and goes with it', () => {
  show({ value: 'Where is hall 3?', placeholder: 'Ask', multiline: true, showCounter: true });
  const grow = (height: number) =>
    fireEvent(screen.getByLabelText('Ask'), 'layout', { nativeEvent: { layout: { height } } });
  // The heights lie on either side of the field's limit of 30 points: 20 is one line, 38 is two.
  // The text has 16 characters, and 10000 is the default `maxLength`.
  for (const [height, counters] of [
    [20, 0],
    [38, 1],
    [20, 0],
  ]) {
    grow(height);
    expect(screen.queryAllByText('16 / 10000')).toHaveLength(counters);
  }
});
