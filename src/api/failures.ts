import { isConnectionFailure } from '@/foundation/errors/connectionFailure';

type Failure = {
  /** Of an answer that the file-transfer client gave and somebody threw. */
  status?: number;
  response?: { status: number };
};

const asFailure = (thrown: unknown): Failure =>
  typeof thrown === 'object' && thrown !== null ? thrown : {};

export const statusOf = (thrown: unknown) => asFailure(thrown).response?.status;

/** The server wants another token. Uploads say so with a 400 too. */
export function shouldRefreshAccessToken(thrown: unknown) {
  const { response, status } = asFailure(thrown);
  return response ? [401, 403].includes(response.status) : [400, 401, 403].includes(status ?? 0);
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
