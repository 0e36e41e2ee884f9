import { flag, id, maybe, maybeText, maybeTime, text } from '@/api/answers';
import * as v from '@/api/valibot';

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
