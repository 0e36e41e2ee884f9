/*
 * Checks how RapidPressable counts, with fake timers that also move Date.now.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '@/components/text/Text';
import { RapidPressable } from '@/login/components/RapidPressable';

/**
 * One millisecond over the default threshold, while 500 itself still counts as quick.
 */
const slow = 501;
const quick = 500;

// Four gaps make five presses. In the last row there are nine: the fifth fires and the count
// starts again, so the four left aren't enough.
test.each([
  { gaps: [quick, quick, quick, quick], fires: 1 },
  { gaps: [quick, quick, quick, slow], fires: 0 },
  { gaps: [slow, quick, quick, quick, quick], fires: 1 },
  { gaps: [quick, quick, quick, quick, quick, quick, quick, quick], fires: 1 },
])('presses $gaps ms apart fire $fires time(s)', ({ gaps, fires }) => {
  jest.useFakeTimers();
  const onRapidPress = jest.fn();
  render(
    <RapidPressable onRapidPress={onRapidPress}>
      <Text>or</Text>
    </RapidPressable>,
  );
  for (const gap of [0, ...gaps]) {
    jest.advanceTimersByTime(gap);
    fireEvent.press(screen.getByText('or'));
  }
  expect(onRapidPress).toHaveBeenCalledTimes(fires);
  jest.useRealTimers();
});
