import { read } from '@/api/answers';
import {
  axiosAuthenticatedBaseQuery,
  type Query,
  type QueryFailure,
} from '@/api/axiosAuthenticatedBaseQuery';
import type { GenericSchema, InferOutput } from '@/api/valibot';
import { KEEP_UNUSED_DATA_FOR } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { STATE_RESTORED } from '@/foundation/store/actionTypes';
import { isAction } from '@/foundation/store/isAction';
import { errors } from '@/foundation/texts';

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

/** How a flow reads something from the server, whatever the cache holds. */
export const ANEW = { subscribe: false, forceRefetch: true };

type Send = (query: Query) => ReturnType<typeof queryService.baseQuery>;

/**
 * A call of a cached service. After an answer that its schema refuses, the cache holds the last.
 * `shape` makes what the cache keeps, where the arguments have a say in it.
 */
export const checkedQuery = <Args, S extends GenericSchema, Kept = InferOutput<S>>(
  schema: S,
  ask: (args: Args) => Query,
  shape: (answer: InferOutput<S>, args: Args) => Kept = (answer) => answer as Kept,
) => ({
  async queryFn(
    args: Args,
    _api: unknown,
    _options: unknown,
    send: Send,
  ): Promise<{ data: Kept; error?: undefined } | { error: QueryFailure; data?: undefined }> {
    const query = ask(args);
    const { data, error } = await send(query);
    if (error) return { error };
    try {
      return { data: shape(read(schema, { data, config: query }), args) };
    } catch (originalError) {
      onError({ error: originalError });
      return { error: { data: errors.generalError, originalError } };
    }
  },
});
