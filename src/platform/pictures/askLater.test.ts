import { setConnected } from 'tests/platform/network';
import { askLater } from './askLater';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  setConnected(true);
});

const PHOTO = 'https://acme.com/ann.jpg';

test('a picture that failed is asked for again as soon as the line is back, and else less and less often', async () => {
  const ask = jest.fn();
  setConnected(false);
  askLater(PHOTO, ask);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).not.toHaveBeenCalled();
  setConnected(true);
  await jest.advanceTimersByTimeAsync(0);
  expect(ask).toHaveBeenCalledTimes(1);

  askLater(PHOTO, ask);
  await jest.advanceTimersByTimeAsync(9000);
  expect(ask).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1000);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a picture that has failed for long comes within a minute all the same', async () => {
  for (let failures = 0; failures < 9; failures++) {
    const ask = jest.fn();
    askLater('https://acme.com/ben.jpg', ask);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(ask).toHaveBeenCalledTimes(1);
  }
});
