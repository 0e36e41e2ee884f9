import { axiosAuthenticatedBaseQuery } from '@/api/axiosAuthenticatedBaseQuery';
import { KEEP_UNUSED_DATA_FOR } from '@/foundation/constants';
import { STATE_RESTORED } from '@/foundation/store/actionTypes';
import { isAction } from '@/foundation/store/isAction';

type Cache = { queries?: object; provided?: { tags: object; keys: object } };

/** The finished queries of an earlier run. The service adds them to its running cache. */
function extractRehydrationInfo(
  action: { type: string },
  { reducerPath }: { reducerPath: string },
) {
  if (!isAction(action, STATE_RESTORED)) return undefined;
  const restored: Cache | undefined = action.payload[reducerPath];
  if (!restored) return undefined;
  const { queries = {}, provided = { tags: {}, keys: {} } } = restored;
  // biome-ignore lint/suspicious/noExplicitAny: each service has a cache type of its own
  return { queries, provided, mutations: {} } as any;
}

/** What all cached services have in common. */
export const queryService = {
  baseQuery: axiosAuthenticatedBaseQuery(),
  keepUnusedDataFor: KEEP_UNUSED_DATA_FOR,
  extractRehydrationInfo,
};
