import type { CreatePush, PushData, PushListener, PushPermission } from './types';

const permissions: Record<NotificationPermission, PushPermission> = {
  granted: 'granted',
  denied: 'blocked',
  default: 'denied',
};

/** As the local platform sends it. */
type Sent = { data: PushData; tapped: boolean; notice?: { title: string; text: string } };

function show({ data, notice }: Sent, { onTapped }: PushListener) {
  const notification = new Notification(notice?.title ?? document.title, { body: notice?.text });
  notification.onclick = () => {
    notification.close();
    window.focus();
    onTapped(data);
  };
}

/**
 * Takes the pushes from the local platform, and shows them as the browser's own notifications. An
 * app on the web has no push service.
 */
export const createPush: CreatePush = ({ localPlatform }) => {
  const canShow = Boolean(localPlatform) && 'Notification' in window;
  const token = `browser-${Math.random().toString(36).slice(2)}`;

  return {
    hasDeviceSwitch: false,
    getPermission: async () => (canShow ? permissions[Notification.permission] : 'unavailable'),
    requestPermission: async () =>
      canShow ? permissions[await Notification.requestPermission()] : 'unavailable',
    getToken: async () => token,
    listen(personId, listener) {
      if (!localPlatform) return () => {};
      const pushes = new EventSource(`${localPlatform}/_test/pushes?to=${personId}`);
      pushes.onmessage = ({ data }) => {
        const push: Sent = JSON.parse(data);
        if (push.tapped) {
          listener.onTapped(push.data);
          return;
        }
        listener.onReceived(push.data);
        if (canShow && Notification.permission === 'granted') show(push, listener);
      };
      return () => pushes.close();
    },
  };
};
