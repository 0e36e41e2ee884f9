import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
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
