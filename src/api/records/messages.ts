import { flag, id, maybe, maybeText, maybeTime, text } from '@/api/answers';
import * as v from '@/api/valibot';

/** One of the two people of a conversation wrote this to the other. */
export const ChatMessage = v.object({
  id,
  sourceId: id,
  targetId: id,
  eventId: maybe(id),
  text,
  created: maybeTime,
  /** By the one whom it is for. */
  read: flag,
  /** The other person, also beside what one wrote oneself. */
  userProfile: maybe(
    v.object({
      id,
      firstName: maybeText,
      lastName: maybeText,
      photoUrl: maybeText,
      title: maybeText,
      company: maybeText,
    }),
  ),
});
export type ChatMessage = v.InferOutput<typeof ChatMessage>;

/** A word of the organiser, a profile view or a meeting notice. */
export const EventUpdate = v.object({
  id,
  eventId: maybe(id),
  /** `scheduled_meeting`, `profile_view`; any other is the organiser's. */
  action: text,
  text,
  created: maybeTime,
  read: flag,
  /** The person whom it is about. */
  triggeredBy: maybe(id),
  meetingId: maybe(id),
  meetingNotificationType: maybeText,
});
export type EventUpdate = v.InferOutput<typeof EventUpdate>;
