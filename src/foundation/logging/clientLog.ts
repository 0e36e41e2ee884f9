import axios from 'axios';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import { toLoggableJson } from '@/foundation/errors/describeError';
import { getHashedDeviceId } from '@/foundation/identity/deviceIdentity';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { device } from '@/platform/device';

const JSON_TYPE = 'application/json';

/** Exported so that a developer's choice of hosts can point it elsewhere. */
export const loggerInstance = axios.create({
  baseURL: AppConfig.accounts,
  method: 'POST',
  timeout: 30000,
  headers: { 'Content-Type': JSON_TYPE, Accept: JSON_TYPE },
});

const getOS = () => (device.systemName === 'iPhone OS' ? 'iOS' : device.systemName);

const particulars = () => ({
  type: 'mobile_app',
  timestamp: new Date().toISOString(),
  timezone: getDeviceTimeZone(),
  deviceUID: getHashedDeviceId(),
  os: getOS(),
  osVersion: device.systemVersion,
  appVersion: device.appVersion,
  appName: AppConfig.appName,
  isEmulator: device.isEmulator,
  model: device.model,
  brand: device.brand,
});

/**
 * Tells the server of an unexpected situation: a text, or a record whose fields win over the
 * particulars of the device. Offline it is dropped. Gives the answer or the failure, never fails.
 */
export async function sendLog(message: string | Record<string, unknown>) {
  if (!AppConfig.sendLogs) return undefined;
  try {
    if ((await networkValidator()) === false) return undefined;
    const said = typeof message === 'string' ? { msg: message } : message;
    const body = toLoggableJson({ ...particulars(), ...said });
    return await loggerInstance.post('/logFromClient', body, {
      headers: { 'Content-Type': JSON_TYPE },
    });
  } catch (failure) {
    return failure;
  }
}
