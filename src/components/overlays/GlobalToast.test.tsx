import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { GlobalToast } from '@/components/overlays/GlobalToast';
import { showToast, UNTIL_CLOSED } from '@/foundation/toast';

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isShown = (text: string) => screen.queryByText(text) !== null;

let app: ReturnType<typeof render>;

beforeEach(() => {
  jest.useFakeTimers();
  app = render(
    <Provider store={storeWith()}>
      <GlobalToast />
    </Provider>,
  );
});
afterEach(() => jest.useRealTimers());

test('a toast that takes the place of another has its own time', async () => {
  act(() => showToast('First'));
  await pass(1900);
  act(() => showToast('Second'));
  expect(isShown('First')).toBe(false);
  await pass(1900);
  expect(isShown('Second')).toBe(true);
  await pass(1000);
  expect(isShown('Second')).toBe(false);
});

test('an endless toast stays until it is closed', async () => {
  act(() => showToast('No internet connection', { duration: UNTIL_CLOSED, showClose: true }));
  await pass(3_600_000);
  expect(isShown('No internet connection')).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(1000);
  expect(isShown('No internet connection')).toBe(false);
});

test('an endless toast that another one replaced does not come back', async () => {
  act(() => showToast('No internet connection', { duration: UNTIL_CLOSED, showClose: true }));
  act(() => showToast('Login failed. Please try again.'));
  await pass(3000);
  expect(isShown('Login failed. Please try again.')).toBe(false);
  expect(isShown('No internet connection')).toBe(false);
});

test('the toast about a poor connection leads to the settings', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  act(() => showToast({ kind: 'poorConnectivity' }, { duration: UNTIL_CLOSED, showClose: true }));
  fireEvent.press(screen.getByRole('link', { name: 'Wifi' }));
  expect(openSettings).toHaveBeenCalled();
});

test('a dialog shows the toast too, and the app keeps it when that closes', async () => {
  const dialog = render(<GlobalToast isInDialog />);
  act(() => showToast('Saving your profile failed'));
  expect(dialog.queryByText('Saving your profile failed')).toBeTruthy();
  dialog.unmount();
  expect(app.queryByText('Saving your profile failed')).toBeTruthy();
});
