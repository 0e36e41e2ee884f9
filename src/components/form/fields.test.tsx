import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { Checkbox } from '@/components/form/Checkbox';
import { DatePicker } from '@/components/form/DatePicker';
import { MultiSelect } from '@/components/form/MultiSelect';
import { MultiSelectChips } from '@/components/form/MultiSelectChips';
import { OptionCheckbox } from '@/components/form/OptionCheckbox';
import { OptionSelect } from '@/components/form/OptionSelect';
import { Select } from '@/components/form/Select';
import { TextArea } from '@/components/form/TextArea';

const mockTurn: { to?: (date: number) => void } = {};
jest.mock('@/platform/dateChoice', () => ({
  dateChoice: {
    Wheels: ({ onChoose }: { onChoose: (date: number) => void }) => {
      mockTurn.to = onChoose;
      return null;
    },
  },
}));

type Field<Value> = { value: Value; onChange: (value: Value) => void };

const store = storeWith();
const options = ['Maps', 'Trains', 'Ferries'].map((value) => ({ value }));

type FormProps<Value> = {
  start: Value;
  values: Value[];
  field: (kept: Field<Value>) => ReactElement;
};

function Form<Value>({ start, values, field }: FormProps<Value>) {
  const [value, setValue] = useState(start);
  const onChange = (next: Value) => {
    values.push(next);
    setValue(next);
  };
  return field({ value, onChange });
}

/** Shows a field in a form that keeps its value. Returns all values that it takes on. */
function show<Value>(start: Value, field: FormProps<Value>['field']) {
  const values: Value[] = [];
  render(
    <Provider store={store}>
      <Form {...{ start, values, field }} />
    </Provider>,
  );
  return values;
}

const press = (name: string | RegExp) => fireEvent.press(screen.getAllByText(name).slice(-1)[0]);
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['rows', OptionSelect],
  ['boxes', OptionCheckbox],
])('several choices from a list of %s, in the order in which they were made', (_, option) => {
  const values = show<string[]>(['Maps'], (kept) => (
    <MultiSelect label="Interests" options={options} option={option} {...kept} />
  ));
  expect(screen.queryByText('Trains')).toBeNull();
  press('Interests');
  wait(500);
  press('Trains');
  press('Maps');
  press('Maps');
  expect(values).toEqual([['Maps', 'Trains'], ['Trains'], ['Trains', 'Maps']]);
});

test('a choice that is no longer offered goes with the next press', () => {
  const values = show(['Boats', 'Maps'], (kept) => (
    <MultiSelectChips options={options} {...kept} />
  ));
  expect(screen.queryByText('Boats')).toBeNull();
  press('Trains');
  expect(values).toEqual([['Maps', 'Trains']]);
});

test.each([
  { start: 'Maps', turned: 'Ferries', button: 'Cancel', tells: [] },
  { start: 'Maps', turned: 'Trains', button: 'Select', tells: ['Trains'] },
  { start: '', turned: '', button: 'Select', tells: [''] },
])(
  'one choice: at "$start", "$turned" is pressed, then "$button"',
  ({ start, turned, button, tells }) => {
    const values = show(start, (kept) => <Select label="Interest" options={options} {...kept} />);
    press('Interest');
    wait(500);
    if (turned) press(turned);
    fireEvent.press(screen.getAllByText(button)[0]);
    wait(500);
    expect(values).toEqual(tells);
  },
);

test('a date shows as month, day and year of the device, and changes with "Select" alone', () => {
  const march = new Date(2024, 2, 7, 9).getTime();
  const values = show<number | undefined>(undefined, (kept) => (
    <DatePicker label="Arrival" placeholder="When?" {...kept} />
  ));
  for (const button of ['Cancel', 'Select']) {
    press(/When/);
    wait(500);
    act(() => mockTurn.to?.(march));
    press(button);
    wait(500);
  }
  expect(values).toEqual([Date.UTC(2024, 2, 7, 10, 45)]); // the same day in other zones, too
  expect(screen.getByText('03/07/2024')).toBeTruthy();
});

test('a long text ends at 400 characters', () => {
  show('Hello there!', (kept) => <TextArea label="About me" {...kept} />);
  expect(screen.getByText('12 / 400')).toBeTruthy();
  expect(screen.getByDisplayValue('Hello there!').props.maxLength).toBe(400);
});

test('fields that are off change nothing', () => {
  const onChange = jest.fn();
  const off = { isDisabled: true, onChange, options };
  render(
    <Provider store={store}>
      <Checkbox label="By train" {...off} />
      <DatePicker label="Arrival" {...off} />
      <Select label="Interest" {...off} />
      <MultiSelect label="Days" option={OptionSelect} {...off} />
      <MultiSelectChips {...off} />
    </Provider>,
  );
  for (const label of ['By train', 'Arrival', 'Interest', 'Days', 'Maps']) {
    press(label);
    wait(500);
  }
  expect(screen.queryByText('Select')).toBeNull();
  expect(onChange).not.toHaveBeenCalled();
});
