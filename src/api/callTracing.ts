import type { AxiosError, AxiosInstance, AxiosResponse } from 'axios';
import { maskAddress, maskSecrets } from '@/foundation/logging/masks';
import { asyncStorageSafeGet } from '@/foundation/storage/safeStorage';

/** Plain item: whether a developer wants to see the app's calls. Read once at the start. */
export const TRACING_SWITCH = 'showApiCallTracing';
const MOST = 100;

/** One call to the server, without its secrets. What has no value is an empty text. */
export type ApiCallTrace = {
  isError: boolean;
  url: string;
  method: string;
  requestHeaders: unknown;
  requestData: unknown;
  status: number | '';
  /** Of a failure without an answer, such as "ECONNABORTED". */
  code: string;
  /** The address that answered in the end. */
  responseUrl: string;
  responseHeaders: unknown;
  responseData: unknown;
};

/** The last calls, the oldest first. */
export let responses: ApiCallTrace[] = [];

export const withNewest = (traces: ApiCallTrace[], trace: ApiCallTrace) =>
  [...traces, trace].slice(-MOST);

type Watcher = (trace: ApiCallTrace) => void;
const watchers = new Set<Watcher>();

export const apiCalls = {
  addResponse(trace: ApiCallTrace) {
    responses = withNewest(responses, trace);
    for (const watcher of watchers) watcher(trace);
  },
  /** Returns the way to stop. */
  watch(watcher: Watcher) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  },
};

function parse(body: unknown) {
  try {
    return JSON.parse(body as string);
  } catch {
    return body ?? '';
  }
}

/** A whole answer that is a text can be a token, or a link with one. Tickets are known by their numbers. */
function readAnswer({ status, data, config }: AxiosResponse) {
  const isSecret = (typeof data === 'string' && data) || config.url?.includes('/tickets');
  return isSecret && status < 400 ? '***' : maskSecrets(data ?? '');
}

function describe(client: AxiosInstance, call: AxiosResponse | AxiosError): ApiCallTrace {
  const { config, request } = call;
  const failure = call instanceof Error ? call : undefined;
  const answer = failure ? failure.response : (call as AxiosResponse);
  const { Authorization, ...headers } = { ...config?.headers };
  return {
    isError: Boolean(failure),
    url: maskAddress(client.getUri(config)),
    method: config?.method ?? '',
    requestHeaders: { ...headers, ...(Authorization ? { Authorization: '***' } : {}) },
    requestData: answer ? maskSecrets(parse(config?.data)) : '',
    status: answer?.status ?? '',
    code: failure?.code ?? '',
    responseUrl: maskAddress(request?.responseURL),
    responseHeaders: { ...answer?.headers },
    responseData: answer ? readAnswer(answer) : '',
  };
}

/** Keeps the client's calls for the developer's overlay, if that is switched on. */
export async function traceCalls(client: AxiosInstance) {
  if (!(await asyncStorageSafeGet(TRACING_SWITCH))) return;
  function trace(call: AxiosResponse | AxiosError) {
    try {
      apiCalls.addResponse(describe(client, call));
    } catch {
      // what a developer sees must not change what the app gets
    }
  }
  client.interceptors.response.use(
    (answer) => {
      trace(answer);
      return answer;
    },
    (failure) => {
      trace(failure);
      throw failure;
    },
  );
}
