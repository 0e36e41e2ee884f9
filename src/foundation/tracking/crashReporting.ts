import { AppConfig } from '@/foundation/configuration/appConfig';
import { getHashedDeviceId } from '@/foundation/identity/deviceIdentity';
import { analytics } from '@/platform/analytics';
import { crashReporting } from '@/platform/crashReporting';
import type { Attributes } from '@/platform/crashReporting/types';

let hasStarted = false;

/** The one call here whose failure reaches the caller. */
export const setCrashlyticsAttributes = (attributes: Attributes) =>
  crashReporting.setAttributes(attributes);

/** The first call starts crash reporting and returns it; later ones only set the attributes. */
export function initCrashlytics(attributes?: Attributes) {
  const isFirst = !hasStarted;
  hasStarted = true;
  try {
    if (isFirst) {
      crashReporting.start(AppConfig.trackWithFirebase);
      analytics.setUserId(getHashedDeviceId()); // until a person is known
    }
    if (attributes) setCrashlyticsAttributes(attributes).catch(() => {});
  } catch {
    // a crash reporter that fails has nobody to report to
  }
  return isFirst ? crashReporting : undefined;
}

/** Records an exception under a name. Anything else that was thrown is left out. Never fails. */
export async function recordJSErrorWithCrashlytics(
  error: unknown,
  attributes: Attributes | undefined,
  name: string,
) {
  if (!(error instanceof Error)) return;
  try {
    if (attributes) await setCrashlyticsAttributes(attributes);
    crashReporting.recordError(error, name);
  } catch {
    // as above
  }
}
