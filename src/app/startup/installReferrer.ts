import { FIREBASE_LOG_EVENTS } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { sendToFirebase } from '@/foundation/tracking/tracking';
import { getInstallReferrer } from '@/platform/installReferrer';

/** Tells product analytics through which link the app was found in the store. */
export async function logInstallReferrer() {
  try {
    const installReferrer = await getInstallReferrer();
    if (installReferrer)
      sendToFirebase(FIREBASE_LOG_EVENTS.installReferrerInfo, { installReferrer });
  } catch (error) {
    onError({ error, errorType: ERROR_TYPES.androidStoreReferrer });
  }
}
