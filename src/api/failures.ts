import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { errors } from '@/foundation/texts';

type Failure = {
  /** Of an answer that the file-transfer client gave and somebody threw. */
  status?: number;
  response?: { status: number; data?: unknown };
};

const asFailure = (thrown: unknown): Failure =>
  typeof thrown === 'object' && thrown !== null ? thrown : {};

/** What went wrong with the call of a cached service, which wraps its failures. */
export const causeOf = (error: unknown) =>
  (error as { originalError?: unknown } | undefined)?.originalError ?? error;

export const statusOf = (thrown: unknown) => asFailure(thrown).response?.status;

/** The server wants another token. Uploads say so with a 400 too. */
export function shouldRefreshAccessToken(thrown: unknown) {
  const { response, status } = asFailure(thrown);
  return response ? [401, 403].includes(response.status) : [400, 401, 403].includes(status ?? 0);
}

/** The server itself says no to a token or a secret. What stands between it and the app sends pages. */
export function isRefusal(thrown: unknown) {
  const { status, data } = asFailure(thrown).response ?? {};
  if (typeof data !== 'object' || data === null) return false;
  return status === 401 || (status === 400 && 'error' in data && data.error === 'invalid_grant');
}

/** A second try may do better. */
export const shouldApplyRetry = (thrown: unknown) =>
  shouldRefreshAccessToken(thrown) || statusOf(thrown) === 500 || isConnectionFailure(thrown);

/** Asks again, once and at once, when that may help. `explain` may turn a final first failure. */
export async function withOneRepeat<Answer>(
  request: () => Promise<Answer>,
  explain = (failure: unknown) => failure,
): Promise<Answer> {
  try {
    return await request();
  } catch (failure) {
    if (!shouldApplyRetry(failure)) throw explain(failure);
    return request();
  }
}

/** Why something can't be had, in words. */
export const failureText = (failure: unknown) =>
  isConnectionFailure(causeOf(failure)) ? errors.noConnection : errors.generalError;
