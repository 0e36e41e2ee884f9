/*
 * Drives the slider as a finger and a screen reader would. `Day` plays the caller: it keeps the
 * range in state and hands it back, as the slider shows what its props say. `chosen` and `heard`
 * carry the last range and the calls of hold and release out to the assertions.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { RangeSlider } from '@/components/inputs/RangeSlider';

type Range = [number, number];

const heard: string[] = [];
let chosen: Range;

function Day({ from }: { from: Range }) {
  const [value, setValue] = useState(from);
  chosen = value;
  return (
    <RangeSlider
      value={value}
      maximum={1439}
      step={30}
      width={1439 / 5}
      labels={['From', 'Until']}
      describe={(minutes) => `${minutes} minutes`}
      onChange={setValue}
      onHold={() => heard.push('hold')}
      onRelease={() => heard.push('release')}
    />
  );
}

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={storeWith()}>{children}</Provider>
);

/** By minutes: five are a point of the slider. */
function drag(handle: string, ...by: number[]) {
  // The way counts from the grant, so 50 and then 100 means 100 in all. That is 3.3 steps, and a
  // start at 0 lands on 90.
  const at = (minutes: number) => ({ nativeEvent: { pageX: minutes / 5 } });
  fireEvent(screen.getByLabelText(handle), 'responderGrant', at(0));
  for (const way of by) fireEvent(screen.getByLabelText(handle), 'responderMove', at(way));
  fireEvent(screen.getByLabelText(handle), 'responderRelease', at(0));
}

// Steps are 30 minutes long, but the last one is 29, from 1410 to 1439. A start drawn too far
// stops at 870, one step before 900.
test.each<{ from: Range; handle: string; by: number[]; to: Range }>([
  { from: [0, 1439], handle: 'From', by: [50, 100], to: [90, 1439] },
  { from: [0, 1439], handle: 'Until', by: [-40], to: [0, 1410] },
  { from: [0, 1410], handle: 'Until', by: [20], to: [0, 1439] },
  { from: [600, 900], handle: 'From', by: [700], to: [870, 900] },
  // They lie on each other, and the finger can't choose.
  { from: [1410, 1439], handle: 'Until', by: [-5, -100], to: [1320, 1439] },
  { from: [0, 30], handle: 'From', by: [5, 100], to: [0, 120] },
])('$handle of $from, drawn by $by, gives $to', ({ from, handle, by, to }) => {
  // The list outlives a test case, so it is emptied before each.
  heard.length = 0;
  render(<Day from={from} />, { wrapper });
  drag(handle, ...by);
  expect(chosen).toEqual(to);
  expect(heard).toEqual(['hold', 'release']);
});

test('a screen reader says and moves each handle', () => {
  render(<Day from={[1380, 1439]} />, { wrapper });
  const act = (actionName: string) =>
    fireEvent(screen.getByRole('slider', { name: 'From' }), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  // The first goes from 1380 to 1410, the second stays there, one step before the end.
  act('increment');
  act('increment');
  expect(screen.getByLabelText('From')).toHaveAccessibilityValue({ text: '1410 minutes' });
  act('decrement');
  expect(chosen).toEqual([1380, 1439]);
});
