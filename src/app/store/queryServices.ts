import { causeOf } from '@/api/failures';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
import { mayComeLater } from '@/foundation/errors/connectionFailure';
import type { AsyncAction, QueryAction } from '@/foundation/store/types';
import { isDue } from '@/foundation/utilities/isDue';
import { meetingSettingsApi } from '@/meetings/services/meetingSettingsApi';
import { meetingsApi } from '@/meetings/services/meetingsApi';
import { meetingsPeopleService } from '@/meetings/services/meetingsPeopleService';
import { streamChatApi } from '@/messaging/services/streamChatApi';
import { partnersApi } from '@/partners/services/partnersApi';

/** The slices of the services that ask the server and remember its answers. */
export const queryCaches = {
  [meetingSettingsApi.reducerPath]: meetingSettingsApi.reducer,
  [meetingsApi.reducerPath]: meetingsApi.reducer,
  [partnersApi.reducerPath]: partnersApi.reducer,
  [streamChatApi.reducerPath]: streamChatApi.reducer,
  [meetingsPeopleService.reducerPath]: meetingsPeopleService.reducer,
  [profileService.reducerPath]: profileService.reducer,
  [matchmakingPeopleService.reducerPath]: matchmakingPeopleService.reducer,
};

export const queryServices = [
  meetingSettingsApi,
  meetingsPeopleService,
  meetingsApi,
  partnersApi,
  streamChatApi,
  profileService,
  matchmakingPeopleService,
];

type AnyService = {
  reducerPath: keyof typeof queryCaches;
  util: {
    getMiddlewareState(): QueryAction<{ getSubscriptionCount(key: string): number } | undefined>;
    prefetch(endpoint: string, args: unknown, options: { force: true }): QueryAction<unknown>;
  };
};

/** How often each query was asked for again on this line. */
const turns = new Map<string, number>();

/** Milliseconds for which an answer is as good as a new one when the connection has come back. */
const FRESH = 60_000;

/**
 * Asks again for what a screen shows and could not be had, on a new line also for what is old. The
 * library's own `refetchOnReconnect` would then forget all that no screen shows.
 */
export const askQueriesAgain =
  ({ isNewLine = false } = {}): AsyncAction =>
  (dispatch, getState) => {
    for (const { reducerPath, util } of queryServices as AnyService[]) {
      const shown = dispatch(util.getMiddlewareState());
      for (const [key, query] of Object.entries(getState()[reducerPath].queries)) {
        if (!query?.endpointName || !shown?.getSubscriptionCount(key)) continue;
        const { status, error, fulfilledTimeStamp = 0 } = query;
        const id = `${reducerPath} ${key}`;
        if (isNewLine || status === 'fulfilled') turns.delete(id);
        const isMissing = status === 'rejected' && mayComeLater(causeOf(error));
        const isOld = isNewLine && Date.now() - fulfilledTimeStamp >= FRESH;
        if (!isMissing && !isOld) continue;
        const turn = (turns.get(id) ?? 0) + 1;
        turns.set(id, turn);
        if (!isDue(turn)) continue;
        dispatch(util.prefetch(query.endpointName, query.originalArgs, { force: true }));
      }
    }
  };
