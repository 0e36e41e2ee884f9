import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { localPlatform } from 'tests/localPlatform';
import { setConnected } from 'tests/platform/network';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { usePartnersUpdates } from '@/partners/components/list/usePartnersUpdates';
import { partnerSelectors } from '@/partners/selectors';

const platform = localPlatform();
const { countOf } = signedIn(platform);
const countCalls = () => countOf('GET', '/api/v1/event/77/partners');

test('a line that comes and goes costs no further call', async () => {
  const store = storeWith({ eventData: { event: { id: 77, name: 'Longwave' } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { unmount, result } = renderHook(() => usePartnersUpdates('sponsors'), { wrapper });
  await waitFor(() => expect(partnerSelectors.sponsors.getIsKnown(store.getState())).toBe(true));
  for (const isConnected of [false, true, false, true]) {
    await act(async () => setConnected(isConnected));
  }
  await waitFor(() => expect(result.current.isRefreshing).toBe(false));
  expect(await countCalls()).toBe(1);
  unmount();
});
