import { type AxiosError, type AxiosInstance, isCancel } from 'axios';
import { DEVELOPMENT_MODE } from '@/foundation/configuration/appConfig';
import { showPoorConnectivityToast } from '@/foundation/connection/poorConnectivity';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { maskAddress } from '@/foundation/logging/masks';
import {
  recordJSErrorWithCrashlytics,
  setCrashlyticsAttributes,
} from '@/foundation/tracking/crashReporting';
import { network } from '@/platform/network';

const asTexts = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, String(value ?? '')]));

/** Counts the call when the device is online, and tells of what kind its connection is. */
async function describeConnection() {
  const { isConnected, isInternetReachable, type, isWifiEnabled, details } =
    await network.getState();
  if (isConnected) showPoorConnectivityToast();
  const { strength, linkSpeed, rxLinkSpeed, txLinkSpeed, cellularGeneration } = details;
  const link = { strength, linkSpeed, rxLinkSpeed, txLinkSpeed, cellularGeneration };
  await setCrashlyticsAttributes(
    asTexts({ type, isConnected, isInternetReachable, isWifiEnabled, ...link }),
  );
}

async function report(client: AxiosInstance, failure: AxiosError) {
  const { config, request, response, message } = failure;
  // A refused token is everyday business, and a call that was given up is no failure.
  if (isCancel(failure) || [401, 403].includes(response?.status ?? 0)) return;
  const isTimeout = isConnectionFailure(failure);
  await setCrashlyticsAttributes(
    asTexts({
      requestUrl: maskAddress(client.getUri(config)),
      responseURL: maskAddress(request?.responseURL),
      isTimeout,
      responseStatus: response?.status,
      errorMessage: message,
    }),
  );
  if (isTimeout) await describeConnection().catch(() => {}); // the report is worth more
  await recordJSErrorWithCrashlytics(failure, undefined, ERROR_TYPES.networking);
}

/** Tells crash reporting of the client's failed calls. Nobody waits for that. */
export function addLogger(client: AxiosInstance) {
  client.interceptors.response.use(undefined, (failure) => {
    report(client, failure).catch(() => {}); // there is nobody else to tell
    throw failure;
  });
  if (DEVELOPMENT_MODE) import('@/api/callTracing').then(({ traceCalls }) => traceCalls(client));
}
