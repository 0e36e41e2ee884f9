/*
 * Checks meeting locations against their schema and, when that throws, reports the error and gives
 * an empty list, so the query that uses it still succeeds.
 */
import { read } from '@/api/answers';
import { MeetingLocation } from '@/api/records/meetings';
import * as v from '@/api/valibot';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { recordJSErrorWithCrashlytics } from '@/foundation/tracking/crashReporting';
import { safeStringify } from '@/foundation/utilities/json';

/** None unless all of them are sound: the person then writes where to meet. */
export function validateLocationsResponse(data: unknown): MeetingLocation[] {
  try {
    // `read` takes an answer together with its request's config, so the bare data is wrapped and a
    // few words stand where the address would.
    return read(v.array(MeetingLocation), { data, config: { url: 'meeting locations' } });
  } catch (error) {
    const errorType = ERROR_TYPES.invalidApiResponse;
    const payload = safeStringify({ message: (error as Error).message });
    recordJSErrorWithCrashlytics(error, { errorType, payload }, errorType);
    return [];
  }
}
