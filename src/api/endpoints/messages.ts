import { isRecord, listOf, recordOf } from '@/api/answers';
import { ajaxRequest } from '@/api/requests';
import type { EventUpdate } from '@/messaging/types';

const MESSAGES = '/api/v2/messages';

const isUpdate = (update: unknown): update is EventUpdate => isRecord(update) && Boolean(update.id);

/** What the organiser tells those who are at the event, and what happened to the person there. */
export async function fetchEventUpdates(eventId: number): Promise<EventUpdate[]> {
  const params = { eventId, notifications: true };
  const answer = await ajaxRequest({ method: 'get', url: MESSAGES, data: { params } });
  return answer.data ? listOf(answer).filter(isUpdate) : [];
}

/** How many messages of others the person hasn't read. */
export async function countUnreadMessages(personId: number): Promise<number> {
  const url = `${MESSAGES}/unread/count`;
  const answer = await ajaxRequest({ method: 'get', url, data: { params: { personId } } });
  return Number(recordOf(answer).messages) || 0;
}
