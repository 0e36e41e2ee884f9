import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useQnA } from '@/engagement/embeds/useQnA';
import { QnaManagerNativeModule } from '@/qnaModule/actions';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
const mockRead = jest.fn(async () => ({ access_token: 'a', refresh_token: 'r', email: 'x@y.z' }));
jest.mock('@/api/credentials', () => ({ getCurrentLogin: () => mockRead() }));

const ask = jest.spyOn(QnaManagerNativeModule, 'getQnaSessionDetails');
const start = jest.spyOn(QnaManagerNativeModule, 'initQnaManager').mockReturnValue();
const colors = { mainColor: '#336699', buttonTextColor: '#fff' };
const details = { of: 'the module' };
const tokens = { access_token: 'a', refresh_token: 'r' };

const open = () =>
  renderHook(
    ({ isEnabled = true, stamp = '' }: { isEnabled?: boolean; stamp?: string }) =>
      useQnA(isEnabled, { eventId: 77, qnaSessionId: 5, colors }, stamp),
    { initialProps: {} },
  );

beforeEach(() => {
  jest.clearAllMocks();
  mockIsFocused = true;
});

test('questions that could not be had are asked for again with a new stamp', async () => {
  ask.mockImplementationOnce((_tokens, _event, _session, onFailure) => onFailure());
  ask.mockImplementation((_tokens, _event, _session, _onFailure, onSuccess) => onSuccess(details));
  const { result, rerender } = open();
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  expect(result.current).toBe(false);

  rerender({ stamp: '1' });
  await waitFor(() => expect(result.current).toBe(true));
  expect(start).toHaveBeenCalledWith(tokens, details, expect.objectContaining(colors));
  rerender({ stamp: '2' });
  expect(ask).toHaveBeenCalledTimes(2);
});

test.each([
  { what: 'lost', problem: new Error('Network Error'), isThere: true },
  { what: 'a refusal', problem: { response: { status: 404 } }, isThere: false },
])('an answer that was $what is asked for again by itself: $isThere', async (row) => {
  jest.useFakeTimers();
  ask.mockImplementationOnce((_tokens, _event, _session, onFailure) => onFailure(row.problem));
  ask.mockImplementation((_tokens, _event, _session, _onFailure, onSuccess) => onSuccess(details));
  const { result, unmount } = open();
  for (let turn = 0; turn < 5; turn++) {
    await act(() => jest.advanceTimersByTimeAsync(6000));
  }
  expect(result.current).toBe(row.isThere);
  unmount();
  jest.useRealTimers();
});

test('a session that stops and goes on is started anew, and so is one that comes back to the front', async () => {
  ask.mockImplementation((_tokens, _event, _session, _onFailure, onSuccess) => onSuccess(details));
  const { result, rerender } = open();
  await waitFor(() => expect(result.current).toBe(true));
  rerender({ isEnabled: false });
  expect(result.current).toBe(false);
  rerender({});
  await waitFor(() => expect(result.current).toBe(true));
  expect([mockRead, ask, start].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 2]);

  mockIsFocused = false; // the page of another session lies above
  rerender({});
  mockIsFocused = true;
  rerender({});
  expect([ask, start].map(({ mock }) => mock.calls.length)).toEqual([2, 3]);
});
