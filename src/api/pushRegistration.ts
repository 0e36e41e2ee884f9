import { updatePushData } from '@/api/endpoints/pushes';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { sendLog } from '@/foundation/logging/clientLog';
import { settings } from '@/foundation/texts';
import { createPush } from '@/platform/push';

export const push = createPush({
  hasFirebase: AppConfig.trackWithFirebase,
  localPlatform: AppConfig.localPlatform,
  channelName: settings.pushNotifications,
});

const report = (error: unknown) =>
  sendLog({ msg: 'updatePushData', error, errorType: ERROR_TYPES.generalError });

/** Has the server send pushes to the device with this token. Nobody waits for it. */
export async function updatePushToken(token?: string) {
  if (token) await updatePushData(token).catch(report);
}

/** The same for this device. */
export const registerForPushes = () => push.getToken().then(updatePushToken, report);
