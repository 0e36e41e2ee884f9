import { count, filledText, goodOnes, id, list, maybe, maybeText, text } from '@/api/answers';
import * as v from '@/api/valibot';

const MeetingParticipant = v.object({
  userProfileId: id,
  role: v.picklist(['ATTENDEE_HOST', 'ATTENDEE_GUEST']),
});

/** A meeting of two people, or the invitation to one. Its times are ISO texts. */
export const Meeting = v.object({
  id: v.union([id, filledText]),
  status: v.picklist(['PENDING', 'SCHEDULED', 'CANCELLED']),
  participants: goodOnes(MeetingParticipant),
  /** The starts that were proposed. */
  times: list(filledText),
  /** Milliseconds. */
  duration: count,
  /** Absent while it is pending. */
  startDate: maybeText,
  endDate: maybeText,
  locationId: maybe(id),
  physicalLocation: maybeText,
  intro: text,
});
export type Meeting = v.InferOutput<typeof Meeting>;
