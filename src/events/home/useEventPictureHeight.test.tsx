import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { useEventPictureHeight } from '@/events/home/useEventPictureHeight';
import { pictures } from '@/platform/pictures';

test('a picture that was measured once has its height from the first drawing on', async () => {
  const measure = jest.spyOn(pictures, 'measure').mockResolvedValue({ width: 400, height: 100 });
  const store = storeWith({});
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const open = () => renderHook(() => useEventPictureHeight('cover', 300, 200), { wrapper });
  const first = open();
  expect(first.result.current).toBe(200);
  await act(async () => {});
  expect(first.result.current).toBe(75);

  measure.mockRejectedValue(new Error('offline'));
  const next = open();
  expect(next.result.current).toBe(75);
  await act(async () => {});
  expect(next.result.current).toBe(75);
});
