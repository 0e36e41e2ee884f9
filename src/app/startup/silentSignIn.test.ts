/*
 * Plays starts of the app against emptied storages, a faked server answer and a prepared store,
 * then compares where the person ends up. Each row fixes who is stored, the connection and the
 * open stack; the outcome is either the faked events flow or the list of opened screens.
 */
import { navigation, openedScreens } from 'tests/onScreen';
import { storeWith } from 'tests/storeWith';
import { saveVerificationTokens, setCurrentEmail } from '@/api/credentials';
import { getVerificationTokenByDevice } from '@/api/endpoints/devices';
import { handleSilentSignIn } from '@/app/startup/silentSignIn';
import { SecureStorage } from '@/foundation/storage/secureStorage';

const ANNA = 'anna@example.com';
const TOKENS = { access_token: 'a', refresh_token: 'r' };

jest.mock('@/api/endpoints/devices', () => ({ getVerificationTokenByDevice: jest.fn() }));
/**
 * Jest lifts `jest.mock` above this constant and lets a factory name outer variables only if they
 * begin with `mock`. The arrow function reads it when called, by which time it is set.
 */
const mockGoToMyEvents = jest.fn();
jest.mock('@/events/services/goToMyEventsFlow', () => ({
  goToMyEventsFlow: () => void mockGoToMyEvents(),
}));

test.each([
  { who: 'nobody', isOnline: true, leadsTo: ['AppLevelLogin'] },
  { who: 'nobody', isOnline: false, at: 'LoginStack', leadsTo: [] },
  { who: 'a known person', isOnline: true, leadsTo: 'their events' },
  { who: 'a known person', isOnline: false, eventId: 7, leadsTo: ['EventMain'] },
  { who: 'a known person', isOnline: false, eventId: 7, at: 'MainStack', leadsTo: [] },
  { who: 'a known person', isOnline: false, leadsTo: ['MyEvents'] },
  { who: 'a person whom the server knows', isOnline: true, leadsTo: 'their events' },
  { who: 'a person whom nobody knows', isOnline: false, leadsTo: ['AppLevelLogin'] },
])('$who, online: $isOnline, at: $at, event: $eventId, is led to $leadsTo', async (given) => {
  const { who, isOnline, eventId, at, leadsTo } = given;
  await SecureStorage.cleanAllStorages();
  if (who !== 'nobody') await setCurrentEmail(ANNA);
  if (who === 'a known person') await saveVerificationTokens(TOKENS, ANNA);
  const answer = jest.mocked(getVerificationTokenByDevice);
  // Tokens come only for the person the server knows; the others meet an error without a status,
  // so no 401.
  if (who.includes('server')) answer.mockResolvedValue({ data: TOKENS } as never);
  else answer.mockRejectedValue(new Error('Network Error'));
  mockGoToMyEvents.mockClear();

  storeWith({
    appLoading: { currentDrawerRouteName: at },
    eventData: { currentEventId: eventId ?? null },
  });
  await handleSilentSignIn(isOnline, navigation);
  expect(mockGoToMyEvents.mock.calls.length ? 'their events' : openedScreens()).toEqual(leadsTo);
});
