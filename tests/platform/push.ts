import type { CreatePush, PushPermission } from '@/platform/push/types';

let permission: PushPermission = 'unavailable';
let answer: PushPermission = 'denied';

/** What the device allows, and what the person says when they are asked. */
export function setPermission(now: PushPermission, onceAsked = now) {
  permission = now;
  answer = onceAsked;
}

export const createPush: CreatePush = () => ({
  hasDeviceSwitch: true,
  getPermission: async () => permission,
  async requestPermission() {
    permission = answer;
    return permission;
  },
  getToken: async () => 'token-1',
  listen: () => () => {},
});
