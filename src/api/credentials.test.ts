/*
 * Runs the credential functions against the stores and checks what remains there: logins by event
 * group, grants by address, the current address and the current group. Before each test a store is
 * held that records the types of dispatched actions, and the storages are cleaned. The cases cover
 * overlapping writes, the move out of the plain store, signing out by date, and input that is
 * refused or can't be read.
 */
import { storeWith } from 'tests/storeWith';
import {
  addToEventGroupLoginCreds,
  clearCreds,
  getCurrentEventGroupId,
  getEventGroupTokensFromStorage,
  getVerificationTokensByEmailFromStorage,
  saveVerificationTokens,
  setCurrentEmail,
  setCurrentEventGroupId,
} from '@/api/credentials';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { onError } from '@/foundation/errors/onError';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { plainStore } from '@/foundation/storage/plainStore';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { holdStore } from '@/foundation/store/storeHandle';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

const ANNA = 'anna@example.com';
const tokens = (name: string) => ({ access_token: `a-${name}`, refresh_token: `r-${name}` });
const signInTo = (group: number) =>
  addToEventGroupLoginCreds(tokens(String(group)), ANNA, null, group);

let dispatched: string[];
beforeEach(async () => {
  dispatched = [];
  const dispatch = ({ type }: { type: string }) => dispatched.push(type);
  // Only dispatch is replaced. The state stays, since getCurrentEventGroupId looks there before it
  // turns to storage.
  holdStore({ ...storeWith(), dispatch } as never);
  await SecureStorage.cleanAllStorages();
  jest.mocked(onError).mockClear();
});

test('changes that overlap lose nothing', async () => {
  const groups = Array.from({ length: 20 }, (_, index) => index + 1);
  // The logins share one stored item, so a write based on a copy read before another write
  // finished would drop that other entry.
  await Promise.all([
    ...groups.map(signInTo),
    ...groups.map((group) => saveVerificationTokens(tokens(`d${group}`), `${group}@example.com`)),
  ]);
  for (const group of groups) {
    expect(await getEventGroupTokensFromStorage(group)).toMatchObject(tokens(String(group)));
    expect(await getVerificationTokensByEmailFromStorage(`${group}@example.com`)).toEqual(
      tokens(`d${group}`),
    );
  }
});

test('logins that an old version left in the plain store move to the secure one', async () => {
  const old = JSON.stringify({ 7: { ...tokens('7'), email: ANNA } });
  // Nothing but the read below triggers the move.
  await plainStore.setItem(AppConfig.loginCredsKey, old);
  expect(await getEventGroupTokensFromStorage('7')).toMatchObject({ email: ANNA });
  expect(await plainStore.getItem(AppConfig.loginCredsKey)).toBeNull();
  expect(await SecureStorage.retrieveItem(AppConfig.loginCredsKey)).toBe(old);
});

test('of a grant only the two tokens are kept', async () => {
  await saveVerificationTokens({ ...tokens('x'), name: 'Anna' } as never, ANNA);
  expect(await getVerificationTokensByEmailFromStorage(ANNA)).toEqual(tokens('x'));
  expect(await getVerificationTokensByEmailFromStorage('new@example.com')).toBeUndefined();
  expect(onError).not.toHaveBeenCalled();
});

const HOUR = 3600000;
// A login made now is later than a limit an hour back and earlier than one an hour ahead. "soon"
// becomes NaN, and no auth_date is less than NaN, so nobody is signed out.
test.each([
  { date: 'before all logins', limit: () => Date.now() - HOUR, signsOut: false },
  { date: 'after one of them', limit: () => new Date(Date.now() + HOUR), signsOut: true },
  { date: 'that can not be read', limit: () => 'soon', signsOut: false },
])('a release date $date signs out: $signsOut', async ({ limit, signsOut }) => {
  await signInTo(7);
  await setCurrentEmail(ANNA);
  await setCurrentEventGroupId(7);
  expect(await clearCreds(limit())).toBe(signsOut);
  expect(Boolean(await getCurrentEmail())).toBe(!signsOut);
  expect(Boolean(await getEventGroupTokensFromStorage(7))).toBe(!signsOut);
  // clearCreds keeps the current group even when it signs out, and the number 7 comes back as text
  // because it is stored with String.
  expect(await getCurrentEventGroupId()).toBe('7');
  expect(dispatched.includes('CLEAN_STORE')).toBe(signsOut);
});

test('logins that can not be read sign nobody out', async () => {
  await setCurrentEmail(ANNA);
  // Cut-off JSON, so no login can be compared with the date.
  await SecureStorage.storeItem(AppConfig.loginCredsKey, '{"7":');
  expect(await clearCreds(Date.now())).toBe(false);
  expect(await getCurrentEmail()).toBe(ANNA);
});

test('an empty address is refused, and the stored one stays', async () => {
  await setCurrentEmail(ANNA);
  // The check throws before anything is written; toThrow matches this as part of the longer
  // message.
  await expect(setCurrentEmail('')).rejects.toThrow('#15 setCurrentEmail is undefined');
  expect(await getCurrentEmail()).toBe(ANNA);
});
