/*
 * Opens the select, picks and confirms by the names of the buttons, with fake timers so that the
 * sheet's coming and going takes no real time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { Select } from '@/components/inputs/Select';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (name: string) => {
  // Several buttons may bear the same name; the first one is pressed.
  fireEvent.press(screen.getAllByRole('button', { name })[0]);
  act(() => jest.advanceTimersByTime(1000)); // the sheet comes or goes
};

test('on an iPhone a choice counts once it is confirmed', () => {
  const onSelected = jest.fn();
  render(
    <Provider store={storeWith()}>
      <Select label="Country" options={{ AT: 'Austria', BT: 'Bhutan' }} onSelected={onSelected} />
    </Provider>,
  );
  press('Country');
  press('Bhutan');
  press('Cancel');
  expect(onSelected).not.toHaveBeenCalled();

  // No option is pressed this time: Bhutan, picked before the cancel, is expected to be still
  // chosen.
  press('Country');
  press('Select');
  expect(onSelected.mock.calls).toEqual([['Bhutan']]);
  expect(screen.queryByRole('button', { name: 'Cancel' })).toBeNull();
});
