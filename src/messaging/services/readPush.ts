import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import type { PushData } from '@/platform/push/types';

/** What a push is about. Its ids are whole numbers, or missing. */
export type ReadPush = DeepLinkRecord & {
  eventGroupId?: number;
  eventId?: number;
};

/** "0012" is 12. What doesn't begin with digits is no id. */
function toId(value: unknown) {
  const id = Number.parseInt(String(value), 10);
  return id > 0 ? id : undefined;
}

const toText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

export const readPush = (data: PushData): ReadPush => ({
  type: toText(data.type),
  eventGroupId: toId(data.groupId),
  eventId: toId(data.eventId),
  targetId: toId(data.targetId),
  meetingId: toId(data.meetingId),
  meetingNotificationType: toText(data.meetingNotificationType),
  channelId: toText(data.channel_id),
});
