/*
 * Serves a person's chats and the notices of an event. Messages and updates lie in the world with
 * the oldest first, and the reading functions filter them, copy them and turn them round. Marking
 * as read is different: it writes into the world's own records, which the unread count then looks
 * at.
 */
import type { Call } from '../http/call';
import { group, type Routes } from '../http/routes';
import { sendMessage } from '../services/messages';
import { chatPartner } from '../services/people';
import type { ChatMessage, EventUpdate } from '../world/records';
import type { StoredMessage } from '../world/types';

const partnerIn = (message: StoredMessage, me: number) =>
  message.sourceId === me ? message.targetId : message.sourceId;

/** The person's messages, the newest first, each with the other person beside it. */
const ownMessages = ({ world, me }: Call): ChatMessage[] =>
  world.messages
    .filter(({ sourceId, targetId }) => sourceId === me || targetId === me)
    .map((message) => ({
      ...message,
      userProfile: chatPartner(world.people[partnerIn(message, me)]),
    }))
    .reverse();

/**
 * An update with `to` null is for everybody at the event. Who else has read it stays out of the
 * answer: `readBy` of [4, 9] becomes `read: true` for person 9 and `false` for person 7.
 */
function eventUpdates({ world, eventId, me }: Call): EventUpdate[] {
  return world.updates
    .filter((update) => update.eventId === eventId && (update.to === null || update.to === me))
    .map(({ to: _, readBy, ...update }) => ({ ...update, read: readBy.includes(me) }))
    .reverse();
}

export const messages: Routes = {
  'GET /api/v2/messages': group((call) => {
    // The presence of the key counts, not its value, and it goes before `targetId`.
    if (call.query.has('notifications')) return eventUpdates(call);
    const all = ownMessages(call);
    const partner = call.query.get('targetId');
    if (partner) {
      const count = Number(call.query.get('count') ?? 1000);
      return all.filter(({ userProfile }) => userProfile.id === Number(partner)).slice(0, count);
    }
    const seen = new Set<number>();
    // Keeps the newest message per partner. `add` returns the set, which is truthy, so a new id is
    // noted and kept in one go. Partners 5, 8, 5, 3 leave the first, second and fourth message.
    return all.filter(({ userProfile: { id } }) => !seen.has(id) && seen.add(id));
  }),

  'GET /api/v2/messages/unread/count': group(({ world, me }) => ({
    messages: world.messages.filter(({ targetId, read }) => targetId === me && !read).length,
  })),

  'POST /api/v2/messages': group<{ targetId: number; text: string }>((call) =>
    sendMessage(call.platform, { ...call.body, from: call.me, eventId: call.eventId }),
  ),

  'PUT /api/v2/messages/read': group<number[]>(({ world, me, body }) => {
    const ids = new Set(body);
    for (const message of world.messages) {
      // Only the receiver can mark a message. Other ids are passed over without an error.
      if (ids.has(message.id) && message.targetId === me) message.read = true;
    }
    // The same ids are held against the updates, so one request can mark both kinds.
    for (const { id, readBy } of world.updates) {
      if (ids.has(id) && !readBy.includes(me)) readBy.push(me);
    }
    return {};
  }),
};
