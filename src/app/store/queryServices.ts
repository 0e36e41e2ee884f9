import { causeOf } from '@/api/failures';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
import { mayComeLater } from '@/foundation/errors/connectionFailure';
import type { AsyncAction, QueryAction } from '@/foundation/store/types';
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

/** Asks again for what a screen shows and could not be had. On a new line the services do so themselves. */
export const askFailedQueries = (): AsyncAction => (dispatch, getState) => {
  for (const { reducerPath, util } of queryServices as AnyService[]) {
    const shown = dispatch(util.getMiddlewareState());
    for (const [key, query] of Object.entries(getState()[reducerPath].queries)) {
      if (query?.status !== 'rejected' || !shown?.getSubscriptionCount(key)) continue;
      if (!mayComeLater(causeOf(query.error))) continue;
      dispatch(util.prefetch(query.endpointName, query.originalArgs, { force: true }));
    }
  }
};
