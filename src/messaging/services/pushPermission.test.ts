/*
 * Takes the permission from one state to the next through enablePushNotifications, and checks the
 * answer, the offer of the device's settings and the two writes to the profile.
 */
import { Alert } from 'react-native';
import { localPlatform } from 'tests/localPlatform';
import { setPermission } from 'tests/platform/push';
import { PROFILE, signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { isStayConnectedVisibleSelector } from '@/foundation/popup/selectors';
import { enablePushNotifications } from '@/messaging/services/pushPermission';

const { countOf } = signedIn(localPlatform());
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
beforeEach(() => alert.mockClear());

test.each([
  { before: 'denied', says: 'granted', registers: 1, offersSettings: 0 },
  { before: 'granted', says: 'granted', registers: 1, offersSettings: 0 },
  { before: 'denied', says: 'denied', registers: 0, offersSettings: 0 },
  { before: 'denied', says: 'blocked', registers: 0, offersSettings: 1 },
  { before: 'blocked', says: 'blocked', registers: 0, offersSettings: 1 },
] as const)('alerts that are $before, then $says', async ({ before, says, ...then }) => {
  setPermission(before, says);
  const store = storeWith({ popup: { showStayConnected: true } });

  const enabling = enablePushNotifications();
  // Checked before the await: the invitation is hidden at once, ahead of the pause and the
  // system's question.
  expect(isStayConnectedVisibleSelector(store.getState())).toBe(false);
  expect(await enabling).toBe(says);

  expect(alert).toHaveBeenCalledTimes(then.offersSettings);
  const called = async () => [
    await countOf('PUT', `${PROFILE}/device`),
    await countOf('PUT', `${PROFILE}/userSettings`),
  ];
  const end = Date.now() + 5000;
  // The writes aren't awaited by the function under test, so this asks again for up to five
  // seconds until neither count is 0. Where no registration is expected, the loop is skipped.
  while (then.registers && Date.now() < end && (await called()).includes(0));
  expect(await called()).toEqual([then.registers, then.registers]);
});
