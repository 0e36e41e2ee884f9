import { useEffect } from 'react';
import { loadShownPerson } from '@/community/actions';
import { getShownPerson } from '@/community/selectors';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { getMeetingParticipantVenueId, getScheduleItemProperties } from '@/meetings/schedule';
import { useGetMeetingLocationsQuery } from '@/meetings/services/meetingsApi';
import { meetingsPeopleService } from '@/meetings/services/meetingsPeopleService';
import type { MeetingLocation, TimedMeeting } from '@/meetings/types';

const { useQueryState, useQuerySubscription } = meetingsPeopleService.endpoints.getPerson;

/** The person of the app. They are fetched where nothing is known of them. */
function useUser(eventId: number) {
  const dispatch = useStoreDispatch();
  const { id: userId, firstName } = useStoreSelector(getShownPerson);
  useEffect(() => {
    if (eventId && !userId) dispatch(loadShownPerson(eventId));
  }, [dispatch, eventId, userId]);
  return { userId, firstName };
}

/** Whom they meet: as the schedule has looked them up, or fetched now. */
function useParticipant(eventId: number, userProfileId: number | null, shouldFetch: boolean) {
  const wanted = { eventId, userProfileId: userProfileId ?? 0 };
  const isKnowable = Boolean(eventId && userProfileId);
  useQuerySubscription(wanted, { skip: !isKnowable || !shouldFetch });
  return useQueryState(wanted, { skip: !isKnowable }).data ?? undefined;
}

function placeOf(meeting?: TimedMeeting, locations: MeetingLocation[] = []) {
  if (!meeting?.locationId || locations.length === 0) return meeting?.physicalLocation ?? '';
  return locations.find(({ id }) => id === meeting.locationId)?.name ?? '';
}

/** A meeting as this person sees it: whom they meet, where, and what it is called. */
export function useMeetingData(meeting?: TimedMeeting, shouldFetchParticipant = false) {
  const eventId = useStoreSelector(eventIdSelector);
  const user = useUser(eventId);
  const { data: locations } = useGetMeetingLocationsQuery({ eventId }, { skip: !eventId });

  const { status, participants = [] } = meeting ?? {};
  const otherId = user.userId ? getMeetingParticipantVenueId(participants, user.userId) : null;
  const participant = useParticipant(eventId, otherId, shouldFetchParticipant);

  const isGuest = participants.some((one) => !one.isHost && one.userProfileId === user.userId);
  const names = [user.firstName, participant?.firstName];
  if (isGuest) names.reverse();

  return {
    ...meeting,
    /** Nothing until they have been looked up. */
    participant,
    /** Empty without one. */
    location: placeOf(meeting, locations),
    type: getScheduleItemProperties(status, participants, user.userId),
    /** Host and guest. Empty until both are known. */
    title: participant ? names.filter(Boolean).join(' / ') : '',
    user,
  };
}
