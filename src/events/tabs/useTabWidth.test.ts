/*
 * Checks that tabs divide the screen's width until the bar is full: 360 / 3 is 120, while five and
 * seven both give 360 / 5.
 */
import { renderHook } from '@testing-library/react-native';
import { useTabWidth } from '@/events/tabs/useTabWidth';

jest.mock('@/foundation/hooks/useOrientationChange', () => ({
  useOrientationChange: () => ({ SCREEN_WIDTH: 360, SCREEN_HEIGHT: 640 }),
}));

test.each([
  [3, 120],
  [5, 72],
  [7, 72],
])('each of %i tabs is %i wide', (tabs, width) => {
  expect(renderHook(() => useTabWidth(tabs)).result.current).toBe(width);
});
