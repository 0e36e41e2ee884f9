import type { NewMeetingValues } from '@/meetings/newMeetingRequest';

export type MeetingsPayloads = {
  /** What was changed in the form for a meeting with somebody. Without it the form is cleared. */
  KEEP_MEETING_DRAFT: { key: string; changes?: Partial<NewMeetingValues> };
};
