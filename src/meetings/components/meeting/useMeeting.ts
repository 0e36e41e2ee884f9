import { useState } from 'react';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useGetMeetingByIdQuery } from '@/meetings/services/meetingsApi';

/**
 * The meeting as the server has it, whatever led here. One that was passed stands in until the server
 * has answered: an answer from before may be older. None: it is off.
 */
export function useMeeting({ params }: OfRoute<'SingleMeeting'>['route']) {
  const eventId = useStoreSelector(eventIdSelector);
  const [openedAt] = useState(Date.now);
  const passed = 'meeting' in params ? params.meeting : undefined;
  const meetingId = 'meeting' in params ? params.meeting.id : params.meetingId;
  const {
    currentData,
    fulfilledTimeStamp = 0,
    isFetching,
  } = useGetMeetingByIdQuery(
    { eventId, meetingId },
    { skip: !eventId, refetchOnMountOrArgChange: true },
  );
  const meeting = (passed && fulfilledTimeStamp < openedAt ? passed : currentData) ?? undefined;
  return { meeting, isLoading: !meeting && isFetching };
}
