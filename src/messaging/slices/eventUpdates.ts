import { eventScoped } from '@/foundation/store/eventScoped';
import type { EventUpdate } from '@/messaging/types';

type EventUpdatesState = {
  isLoadingUpdates: boolean;
  isUpdatesLoaded: boolean;
  updateMessages: EventUpdate[];
  isUnreadUpdates: boolean;
  isRefresh: boolean;
};

export const eventUpdatesReducer = eventScoped<EventUpdatesState>({
  isLoadingUpdates: false,
  isUpdatesLoaded: false,
  updateMessages: [],
  isUnreadUpdates: false,
  isRefresh: false,
});
