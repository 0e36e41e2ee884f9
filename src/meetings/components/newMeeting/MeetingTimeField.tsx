/*
 * Fetches the guest's availability, turns it into time slots by day, and shows them in a
 * collapsible picker under a field with the chosen time. The chosen start and the expanded state
 * live in the parent. When the fetch fails, a toast and the empty view both offer the chat with
 * the guest.
 */
import { useMemo } from 'react';
import { CollapsableContainer } from '@/components/screen/CollapsableContainer';
import { useOnFailure } from '@/foundation/hooks/useOnFailure';
import { newMeeting } from '@/foundation/texts';
import { AvailabilityEmptyComponent } from '@/meetings/components/newMeeting/AvailabilityEmptyComponent';
import { MeetingTimePickerBody } from '@/meetings/components/newMeeting/MeetingTimePickerBody';
import { PickerField } from '@/meetings/components/newMeeting/PickerField';
import { showMeetingToast } from '@/meetings/components/showMeetingToast';
import { useGetMeetingAvailabilityQuery } from '@/meetings/services/meetingsApi';
import { deriveTimeslotsFromAvailability, formatMeetingTime } from '@/meetings/timeslots';
import type { Guest } from '@/meetings/types';

type Props = {
  /** The start that was picked. */
  value?: string;
  eventId: number;
  guestAttendee: Guest;
  eventTimeZone: string;
  isExpanded: boolean;
  onToggle: () => void;
  onChange: (start: string) => void;
  openChat: () => void;
};

/** Asks when the guest is free, and lets the person pick one of these times. */
export function MeetingTimeField({
  value,
  eventId,
  guestAttendee: { id: userProfileId, firstName = '' },
  eventTimeZone,
  isExpanded,
  onToggle,
  onChange,
  openChat,
}: Props) {
  // currentData is undefined while another guest or event is being loaded, so the slots of the
  // previous one are not shown in the meantime. The options ask again on mount and on focus, since
  // free times can change.
  const { currentData, isFetching, error } = useGetMeetingAvailabilityQuery(
    { eventId, userProfileId },
    { refetchOnMountOrArgChange: true, refetchOnFocus: true },
  );
  // Gives the picker the same map until the data or the time zone changes, so the slots are not
  // worked out anew at each render.
  const slots = useMemo(
    () => deriveTimeslotsFromAvailability(currentData, eventTimeZone),
    [currentData, eventTimeZone],
  );

  // firstName falls back to an empty text, and trim then removes the space left at the end.
  useOnFailure(error, () =>
    showMeetingToast({
      type: 'error',
      text: newMeeting.fetchErrorText,
      underlinedText: `${newMeeting.messageGuestText} ${firstName}`.trim(),
      onPress: openChat,
    }),
  );

  // The error goes before loading: a fetch that runs while an error is still held is shown as
  // failed, not as loading.
  return (
    <>
      <PickerField
        iconName="time-line"
        value={formatMeetingTime(value, eventTimeZone)}
        placeholder={newMeeting.timeslotPickerPlaceholder}
        isExpanded={isExpanded}
        onToggle={onToggle}
      />
      <CollapsableContainer isExpanded={isExpanded}>
        <MeetingTimePickerBody
          value={value}
          optionsMap={slots}
          onChange={onChange}
          timeZone={eventTimeZone}
          emptyComponent={
            <AvailabilityEmptyComponent
              guestName={firstName}
              isLoading={isFetching && !error}
              hasFailed={Boolean(error)}
              onPress={openChat}
            />
          }
        />
      </CollapsableContainer>
    </>
  );
}
