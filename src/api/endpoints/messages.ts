import { count, goodOnesOrNone, read } from '@/api/answers';
import { EventUpdate } from '@/api/records/messages';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';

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
