/*
 * Runs the settings thunks against a local platform and compares what the server holds afterwards
 * with what the store shows. Before each test the hook saves all four settings as on, while a
 * store made without arguments has them off. A save built from the store instead of from the
 * server would therefore turn settings off that nobody touched.
 */
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getUserSettings, updateUserSettings } from '@/api/endpoints/profiles';
import { updateProfileSettings } from '@/community/services/profileSettings';
import { syncPushSetting } from '@/community/services/syncPushSetting';
import { checkPushStatus } from '@/messaging/actions';

jest.mock('@/messaging/services/pushPermission', () => ({ checkPushStatus: jest.fn() }));

const platform = localPlatform();
signedIn(platform);

const allOn = {
  profileViewActivity: true,
  profileViewPush: true,
  notificationsPush: true,
  chatPush: true,
};
beforeEach(() => updateUserSettings(allOn));

test('quick changes of settings that were never read lose nothing', async () => {
  const store = storeWith(); // which begins with all of them off
  // Both changes are dispatched before either is done. The queue lets the second read only after
  // the first has written; otherwise both would start from allOn, and the later write would turn
  // the other's setting on again.
  await Promise.all([
    store.dispatch(updateProfileSettings({ profileViewPush: false })),
    store.dispatch(updateProfileSettings({ profileViewActivity: false })),
  ]);
  const saved = { ...allOn, profileViewPush: false, profileViewActivity: false };
  expect(await getUserSettings()).toEqual(saved);
  expect(store.getState().settings.userProfileSettings).toEqual(saved);
});

test('a change of which only the answer was lost shows as it was saved', async () => {
  const store = storeWith({ settings: { userProfileSettings: allOn } });
  const lost = { method: 'PUT', path: '/userSettings', loseAnswer: true, times: 2 };
  await platform.lever('POST /_test/rules', lost);
  // Undefined marks the save as failed although the server applied it. The store is right
  // afterwards only because the failure path reads the settings again.
  expect(await store.dispatch(updateProfileSettings({ profileViewPush: false }))).toBeUndefined();
  const saved = { ...allOn, profileViewPush: false };
  expect(await getUserSettings()).toEqual(saved);
  expect(store.getState().settings.userProfileSettings).toEqual(saved);
});

test.each([
  { isAllowed: true, told: true },
  { isAllowed: false, told: false },
  { isAllowed: null, told: true },
])('where the device says $isAllowed to pushes, the server learns $told', async (device) => {
  // The server starts with true, so only false leads to a write. Null skips it, which is why the
  // server still has true there.
  jest.mocked(checkPushStatus).mockResolvedValue(device.isAllowed);
  expect(await storeWith().dispatch(syncPushSetting())).toBe(device.isAllowed);
  const { notificationsPush, chatPush, profileViewPush } = await getUserSettings();
  expect([notificationsPush, chatPush, profileViewPush]).toEqual([device.told, device.told, true]);
});
