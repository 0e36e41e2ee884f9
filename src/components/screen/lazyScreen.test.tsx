/*
 * Checks that a lazy piece survives a failed fetch, and that one fetched beforehand is drawn
 * without suspending.
 */
import { act, render, screen } from '@testing-library/react-native';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { Text } from '@/components/text/Text';

test('a piece whose code did not come through is asked for again', async () => {
  jest.useFakeTimers();
  const load = jest.fn(async () => () => <Text>Tickets</Text>);
  // Only the first call fails; later ones use the loader above.
  load.mockRejectedValueOnce(new Error('Failed to load'));
  const Piece = lazyPiece(load);
  render(<Piece />);
  // The retry comes 3000 ms after the failure: 2900 is just short of it, 3100 just past.
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(screen.queryByText('Tickets')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.getByText('Tickets')).toBeTruthy();
  jest.useRealTimers();
});

test('a piece that was loaded ahead shows at once', async () => {
  const Piece = lazyPiece(async () => () => <Text>Tickets</Text>);
  // Must come before `render`, since a piece chooses between loaded and lazy code when it mounts.
  await Piece.loadAhead();
  render(<Piece />);
  expect(screen.getByText('Tickets')).toBeTruthy();
});
