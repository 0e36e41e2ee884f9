import { count, goodOnesOrNone, read } from '@/api/answers';
import { EventUpdate } from '@/api/records/messages';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';
import { onError } from '@/foundation/errors/onError';

const MESSAGES = '/api/v2/messages';

const Updates = goodOnesOrNone(EventUpdate);
const Unread = v.object({ messages: count });

/** What the organiser tells those who are at the event, and what happened to the person there. */
export async function fetchEventUpdates(eventId: number): Promise<EventUpdate[]> {
  const params = { eventId, notifications: true };
  const answer = await ajaxRequest({ method: 'get', url: MESSAGES, data: { params } });
  return read(Updates, answer);
}

/** How many messages of others the person hasn't read. */
export async function countUnreadMessages(personId: number): Promise<number> {
  const url = `${MESSAGES}/unread/count`;
  const answer = await ajaxRequest({ method: 'get', url, data: { params: { personId } } });
  return read(Unread, answer).messages;
}

/**
 * Tells the server that the person has seen these messages or updates. A failure is reported here:
 * nobody waits for it.
 */
export async function updateMessagesAsRead(messages: { id?: number; read?: boolean }[]) {
  const data = messages.flatMap(({ id, read: isRead }) => (id && isRead === false ? [id] : []));
  if (data.length === 0) return;
  try {
    await ajaxRequest({ method: 'put', url: `${MESSAGES}/read`, data });
  } catch (error) {
    onError({ error, msg: "Can't read chat messages" });
  }
}
