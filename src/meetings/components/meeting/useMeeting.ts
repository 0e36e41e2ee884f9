import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useGetMeetingByIdQuery, useGetMeetingsQuery } from '@/meetings/services/meetingsApi';
import type { TimedMeeting } from '@/meetings/types';

/**
 * A meeting of the schedule as it was passed, and then as each new answer of the server has it. What
 * the person does here shows in the list at once, but leaves the page alone until it is done.
 */
function useFollowed(eventId: number, passed?: TimedMeeting) {
  const isFocused = useIsFocused();
  const { data, fulfilledTimeStamp: answeredAt } = useGetMeetingsQuery(
    { eventId },
    { skip: !passed || !eventId },
  );
  const [shown, setShown] = useState({ passed, answeredAt, meeting: passed });
  if (shown.passed !== passed) {
    setShown({ passed, answeredAt, meeting: passed });
  } else if (isFocused && shown.answeredAt !== answeredAt) {
    const meeting = data?.find(({ id }) => id === passed?.id);
    setShown({ passed, answeredAt, meeting });
  }
  return shown.meeting;
}

/** The meeting that the schedule passed, or the one that a message names. None: it is off. */
export function useMeeting({ params }: OfRoute<'SingleMeeting'>['route']) {
  const eventId = useStoreSelector(eventIdSelector);
  const passed = 'meeting' in params ? params.meeting : undefined;
  const followed = useFollowed(eventId, passed);
  const meetingId = 'meetingId' in params ? params.meetingId : '';
  const { currentData, isFetching } = useGetMeetingByIdQuery(
    { eventId, meetingId },
    {
      skip: Boolean(passed) || !eventId,
      refetchOnMountOrArgChange: true,
    },
  );
  const meeting = passed ? followed : (currentData ?? undefined);
  return { meeting, isLoading: !meeting && isFetching };
}
