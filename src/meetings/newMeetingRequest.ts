import type { NewMeetingRequest } from '@/api/records/meetings';
import { inUtc } from '@/foundation/time/timestamps';

/** What the form for a new meeting holds. */
export type NewMeetingValues = {
  /** The start of a free time, as the server gave it. */
  selectedTime?: string;
  /** One of the event's places, where it has a list of them. */
  locationId?: number;
  /** A place in the person's own words. */
  physicalLocation: string;
  intro: string;
  /** The invitation may have arrived, though nobody has heard so. */
  wasSent?: boolean;
};

export const EMPTY_VALUES: NewMeetingValues = { physicalLocation: '', intro: '' };

/** A form that was filled in long ago, without a time that has passed. */
export const withoutPastTime = (values: NewMeetingValues): NewMeetingValues =>
  values.selectedTime && Date.parse(inUtc(values.selectedTime)) < Date.now()
    ? { ...values, selectedTime: undefined }
    : values;

/** The form as the server wants it; nothing while a time or a place is missing. */
export function transformRequestData(
  guestId: number,
  { selectedTime, locationId, physicalLocation, intro }: NewMeetingValues,
): NewMeetingRequest | undefined {
  if (!selectedTime || !(locationId || physicalLocation)) return undefined;
  return {
    locationType: 'PHYSICAL',
    selectedTimes: [selectedTime],
    members: [{ userProfileId: guestId, required: true }],
    intro,
    physicalLocation: locationId ? null : physicalLocation,
    locationId: locationId ?? null,
    source: { type: 'CHAT', id: 0 },
    meetingChannel: { type: 'VIDEO', subtype: 'AGORA' },
  };
}
