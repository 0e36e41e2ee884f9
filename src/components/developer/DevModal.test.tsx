import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { DevModal } from '@/components/developer/DevModal';
import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { restartApp } from '@/platform/restart';

const modal = (isVisible: boolean) => (
  <Provider store={storeWith()}>
    <DevModal isVisible={isVisible} closeModal={() => {}} />
  </Provider>
);
const rest = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await rest();
};
const type = (index: number, text: string) =>
  fireEvent.changeText(screen.getAllByPlaceholderText('your-domain')[index], text);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a developer leads the app to other servers', async () => {
  await plainStore.setItem('root/agenda', '{}');
  await SecureStorage.storeItem('currentEmailKey', 'anna@example.com');
  render(modal(true));
  await press('Environment config');
  type(3, '');
  await press('Update');
  expect(screen.getAllByText('field is required')).toHaveLength(1);
  expect(restartApp).not.toHaveBeenCalled();

  // Opened again, it shows where the developer was.
  screen.rerender(modal(false));
  screen.rerender(modal(true));
  await rest();
  type(0, 'https://api.staging.example');
  type(3, 'timeline.staging.example');
  await press('Update');
  expect(restartApp).toHaveBeenCalledTimes(1);
  expect(await plainStore.getItems('')).toEqual({
    config: JSON.stringify({
      serverName: 'api.staging.example',
      accounts: 'localhost:8080',
      eventsUrl: 'localhost:8080',
      timelineUrl: 'timeline.staging.example',
    }),
  });
  expect(await SecureStorage.retrieveItem('currentEmailKey')).toBe('anna@example.com');
});
