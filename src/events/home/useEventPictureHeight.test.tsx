import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { storeWith } from 'tests/storeWith';
import { useEventPictureHeight } from '@/events/home/useEventPictureHeight';
import { pictures } from '@/platform/pictures';

function open(store: ReturnType<typeof storeWith>, url: string) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  return renderHook(() => useEventPictureHeight(url, 300, 200), { wrapper }).result;
}

test('a picture that was measured once has its height from the first drawing on', async () => {
  const measure = jest.spyOn(pictures, 'measure').mockResolvedValue({ width: 400, height: 100 });
  const store = storeWith({});
  const height = open(store, 'cover');
  expect(height.current).toBe(200);
  await act(async () => {});
  expect(height.current).toBe(75);
  expect(open(store, 'cover').current).toBe(75);
  expect(store.getState().eventData.pictureRatios).toEqual({ cover: 0.25 });

  measure.mockRejectedValue(new Error('offline'));
  const nextStart = storeWith({ eventData: { pictureRatios: { kept: 0.25 } } });
  const kept = open(nextStart, 'kept');
  expect(kept.current).toBe(75);
  await act(async () => {});
  expect(kept.current).toBe(75);
});
