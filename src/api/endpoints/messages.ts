import { count, goodOnesOrNone, read } from '@/api/answers';
import { ChatMessage, EventUpdate } from '@/api/records/messages';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';
import { onError } from '@/foundation/errors/onError';

const MESSAGES = '/api/v2/messages';

const Messages = goodOnesOrNone(ChatMessage);
const Updates = goodOnesOrNone(EventUpdate);
const Unread = v.object({ messages: count });

/** The last message of each of the person's conversations, the newest first. */
export async function fetchConversations(): Promise<ChatMessage[]> {
  const params = { last: true, mobileApp: true };
  return read(Messages, await ajaxRequest({ method: 'get', url: MESSAGES, data: { params } }));
}

/** What the person and somebody else wrote to each other, the newest first. */
export async function fetchConversation(
  targetId: number,
  signal?: AbortSignal,
): Promise<ChatMessage[]> {
  const params = { targetId, count: 1000, mobileApp: true };
  const data = { params };
  return read(Messages, await ajaxRequest({ method: 'get', url: MESSAGES, data, signal }));
}

/** Writes to somebody. It is never tried a second time by itself, or it could arrive twice. */
export const sendMessage = (message: { targetId: number; text: string; eventId: number }) =>
  ajaxRequest({
    method: 'post',
    url: MESSAGES,
    data: { target: 'person', ...message },
    once: true,
  });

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
