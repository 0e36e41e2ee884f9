import { type AxiosInstance, type AxiosResponse, isAxiosError } from 'axios';
import {
  bearer,
  instance,
  updateConnectionInstance,
  updateVerificationConnectionInstance,
  verificationInstance,
} from '@/api/clients';
import {
  getCurrentGrant,
  getCurrentLogin,
  getEventGroupTokensFromStorage,
} from '@/api/credentials';
import { getPerson } from '@/api/endWithPerson';
import { shouldApplyRetry, shouldRefreshAccessToken } from '@/api/failures';
import { refreshDeviceGrant, refreshTokenRequest } from '@/api/tokenRefresh';

type Options = {
  /**
   * For a call that writes what must not come in double, such as a message. It is repeated only
   * when it was refused for its token, never when it may have arrived.
   */
  once?: boolean;
  /** With the stored login to this group, which need not be the current one. */
  inGroup?: number | string;
};

type Call = Options & {
  method: 'get' | 'post' | 'put' | 'delete';
  /** A path on the API host, or a full address. */
  url: string;
  /** The body of a post or put; further options (`params`, `data`) of a get or delete. */
  data?: unknown;
  /** Milliseconds. */
  timeout?: number;
  signal?: AbortSignal;
};

/** After a repeat only these count. Any other answer is thrown as it came. */
function accept<Answer extends { status: number }>(answer: Answer) {
  if (![200, 201].includes(answer.status)) throw answer;
  return answer;
}

type Login = { access_token: string } | undefined;

/** After a start the first call takes up the stored login, unless another one came meanwhile. */
async function bearerOf(
  { defaults }: AxiosInstance,
  readStored: () => Promise<Login>,
  takeUp: (accessToken: string) => void,
) {
  const login = defaults.headers.Authorization ? undefined : await readStored();
  if (login && !defaults.headers.Authorization) takeUp(login.access_token);
  return defaults.headers.Authorization;
}

async function bearerFor(inGroup: Options['inGroup']) {
  if (!inGroup) return bearerOf(instance, getCurrentLogin, updateConnectionInstance);
  const login = await getEventGroupTokensFromStorage(inGroup);
  if (!login) throw new Error('There is no login to this event group');
  return bearer(login.access_token);
}

/** Sent before a refresh and refused after it: the new token is there already. */
const isOutdated = async (failure: unknown, inGroup: Options['inGroup']) =>
  isAxiosError(failure) && failure.config?.headers.Authorization !== (await bearerFor(inGroup));

type Chances = { renew: boolean; repeat: boolean };

/** Once after a refused token and once after a lost answer: in a full hall a call can meet both. */
async function attempt<Answer extends { status: number }>(
  request: () => Promise<Answer>,
  chances: Chances,
  inGroup: Options['inGroup'],
): Promise<Answer> {
  const person = getPerson();
  try {
    return await request();
  } catch (failure) {
    const way = shouldRefreshAccessToken(failure) ? 'renew' : 'repeat';
    if (!chances[way] || !shouldApplyRetry(failure)) throw failure;
    if (way === 'renew' && !(await isOutdated(failure, inGroup)))
      await refreshTokenRequest(inGroup);
    if (getPerson() !== person) throw failure; // it would go out in the next one's name
    return accept(await attempt(request, { ...chances, [way]: false }, inGroup));
  }
}

/** Makes a call in the name of the person in the event group, with a new token if need be. */
export async function callWithRefreshTokenWrapper<Answer extends { status: number }>(
  request: () => Promise<Answer>,
  { once = false, inGroup }: Options = {},
): Promise<Answer> {
  if (!request) throw new Error('Missing ajaxRequest');
  return attempt(request, { renew: true, repeat: !once }, inGroup);
}

/**
 * Makes a call in the name of the e-mail address on this device. Null when the call failed and the
 * device holds no grant to renew.
 */
export async function callWithRefreshVerificationTokenWrapper<Answer extends { status: number }>(
  request: () => Promise<Answer>,
): Promise<Answer | null> {
  if (!request) throw new Error('Missing ajaxRequest');
  await bearerOf(verificationInstance, getCurrentGrant, updateVerificationConnectionInstance);
  try {
    return await request();
  } catch (failure) {
    if (!shouldApplyRetry(failure)) throw failure;
  }
  if (!(await refreshDeviceGrant())) return null;
  return accept(await request());
}

export async function ajaxRequest<Data = unknown>({
  method,
  url,
  data,
  timeout = 30000,
  signal,
  once,
  inGroup,
}: Call): Promise<AxiosResponse<Data>> {
  if (!method || !url) throw new Error('Missing method or url');
  const request = async () => {
    const Authorization = await bearerFor(inGroup);
    const login = Authorization ? { headers: { Authorization } } : {};
    switch (method) {
      case 'get':
        return instance.get<Data>(url, { ...(data as object), ...login, timeout, signal });
      case 'delete':
        return instance.delete<Data>(url, { ...(data as object), ...login });
      default:
        return instance[method]<Data>(url, data, { ...login, timeout, signal });
    }
  };
  return callWithRefreshTokenWrapper(request, { once, inGroup });
}
