import { useEffect } from 'react';
import type { Routes } from '@/foundation/navigation/routes';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { parseMeetingAnalyticPayload } from '@/meetings/parseMeetingAnalyticPayload';
import type { TimedMeeting } from '@/meetings/types';

const { SINGLE_MEETING_VIEW, MY_SCHEDULE_OPENED_VIEW } = events.MEETING_AREA;

/** Tells tracking that the page of a meeting was opened, and from where. */
export function useMeetingView(meeting: TimedMeeting | undefined, params: Routes['SingleMeeting']) {
  const userProfileId = useStoreSelector((state) => state.userProfile.userProfileData.id);
  const { type, page_type } = {
    type: 'in-app',
    page_type: MY_SCHEDULE_OPENED_VIEW,
    ...params,
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: fresh data doesn't make another view
  useEffect(() => {
    if (!meeting || !userProfileId) return;
    snowplowTracking.trackScreenView(SINGLE_MEETING_VIEW, {
      description: parseMeetingAnalyticPayload({ ...meeting, type, page_type, userProfileId }),
    });
  }, [meeting?.id, type, page_type, userProfileId]);
}
