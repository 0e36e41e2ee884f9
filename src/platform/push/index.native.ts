import type { RemoteMessage } from '@react-native-firebase/messaging';
import type { PermissionResponse } from 'expo';
import { Platform } from 'react-native';
import { isRestart } from '@/platform/restart/index.native';
import { whenSystemViewIsGone } from '@/platform/systemView';
import firebase from '../../../firebase.json';
import type { CreatePush, PushPermission } from './types';

const OFF: ReturnType<CreatePush> = {
  hasDeviceSwitch: false,
  getPermission: async () => 'unavailable',
  requestPermission: async () => 'unavailable',
  getToken: async () => '',
  listen: () => () => {},
};

const toPermission = ({ granted, canAskAgain }: PermissionResponse): PushPermission => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

/** Only a build with Firebase links its native side, and the library throws without that. */
function load() {
  const library: typeof import('@react-native-firebase/messaging') = require('@react-native-firebase/messaging');
  return { ...library, messaging: library.getMessaging() };
}

/** The whole of that library would tell of the same pushes once more. */
const loadPermissions = () => import('expo-notifications/build/NotificationPermissions');

async function getAppleToken() {
  const { getAPNSToken, messaging } = load();
  return getAPNSToken(messaging);
}

/** Android lets only the pushes of an important channel pop up. Firebase shows them in this one. */
async function makeChannel(name: string) {
  const [{ setNotificationChannelAsync }, { AndroidImportance }] = await Promise.all([
    import('expo-notifications/build/setNotificationChannelAsync'),
    import('expo-notifications/build/NotificationChannelManager.types'),
  ]);
  await setNotificationChannelAsync(
    firebase['react-native'].messaging_android_notification_channel_id,
    { name, importance: AndroidImportance.HIGH },
  );
}

/** Firebase brings the pushes, and leaves the permission to Expo's library. */
export const createPush: CreatePush = ({ hasFirebase, channelName }) => {
  if (!hasFirebase) return OFF;
  const toldTaps = new Set<RemoteMessage['messageId']>();

  return {
    hasDeviceSwitch: true,
    async getPermission() {
      const { getPermissionsAsync } = await loadPermissions();
      return toPermission(await getPermissionsAsync());
    },
    async requestPermission() {
      const { requestPermissionsAsync } = await loadPermissions();
      const ios = { allowAlert: true, allowBadge: true, allowSound: true };
      return toPermission(await requestPermissionsAsync({ ios }));
    },
    async getToken() {
      if (Platform.OS === 'android') await makeChannel(channelName);
      const { getToken, messaging } = load();
      return getToken(messaging);
    },
    getAppleToken: Platform.OS === 'ios' ? getAppleToken : undefined,
    listen(_personId, { onReceived, onTapped }) {
      const { getInitialNotification, messaging, onMessage, onNotificationOpenedApp } = load();
      /** The library tells twice of a tap that came before anybody listened, as the launching one. */
      async function tellTap(push: RemoteMessage | null) {
        if (!push?.data || toldTaps.has(push.messageId)) return;
        if (push.messageId) toldTaps.add(push.messageId);
        await whenSystemViewIsGone();
        onTapped(push.data);
      }
      const stops = [
        onMessage(messaging, ({ data }) => data && onReceived(data)),
        onNotificationOpenedApp(messaging, tellTap),
      ];
      isRestart()
        .then((isOld) => (isOld ? null : getInitialNotification(messaging)))
        .then(tellTap);
      return () => {
        for (const stop of stops) stop();
      };
    },
  };
};
