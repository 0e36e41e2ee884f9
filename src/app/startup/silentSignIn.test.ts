import { saveVerificationTokens, setCurrentEmail } from '@/api/credentials';
import { getVerificationTokenByDevice } from '@/api/endpoints/devices';
import { handleSilentSignIn } from '@/app/startup/silentSignIn';
import type { Destination } from '@/foundation/navigation/types';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { holdStore } from '@/foundation/store/storeHandle';

const ANNA = 'anna@example.com';
const TOKENS = { access_token: 'a', refresh_token: 'r' };

jest.mock('@/api/endpoints/devices', () => ({ getVerificationTokenByDevice: jest.fn() }));

test.each([
  { who: 'nobody', isOnline: true, leadsTo: 'LoginStack' },
  { who: 'a known person', isOnline: true, leadsTo: 'AUTHORIZE_TO_MY_EVENTS' },
  { who: 'a known person', isOnline: false, eventId: 7, leadsTo: 'EventMain' },
  { who: 'a known person', isOnline: false, leadsTo: 'MainStack' },
  { who: 'a person whom the server knows', isOnline: true, leadsTo: 'AUTHORIZE_TO_MY_EVENTS' },
  { who: 'a person whom nobody knows', isOnline: false, leadsTo: 'LoginStack' },
])('$who, online: $isOnline, event: $eventId, is led to $leadsTo', async (given) => {
  const { who, isOnline, eventId, leadsTo } = given;
  const places: string[] = [];
  holdStore({
    getState: () => ({
      appLoading: { currentDrawerRouteName: 'EventMain' },
      eventData: { currentEventId: eventId },
    }),
    dispatch: ({ type }: { type: string }) => /^AUTHORIZE/.test(type) && places.push(type),
  } as never);
  await SecureStorage.cleanAllStorages();
  if (who !== 'nobody') await setCurrentEmail(ANNA);
  if (who === 'a known person') await saveVerificationTokens(TOKENS, ANNA);
  const answer = jest.mocked(getVerificationTokenByDevice);
  if (who.includes('server')) answer.mockResolvedValue({ data: TOKENS } as never);
  else answer.mockRejectedValue(new Error('Network Error'));

  const navigate = (...[stack]: Destination) => void places.push(stack);
  await handleSilentSignIn(isOnline, { navigate, canGoBack: () => false, goBack: () => {} });
  expect(places).toEqual([leadsTo]);
});
