import { instance } from '@/api/clients';
import { callWithRefreshTokenWrapper } from '@/api/requests';

/** What somebody looked at. */
export type UserActivityReport = {
  userActivities: {
    eventId: number;
    activity: string;
    entityType: string;
    entityId: number;
    context: 'iphone' | 'android';
    /** Milliseconds since the epoch. */
    activityTimestamp: number;
    visible: true;
  }[];
};

export async function sendUserActivityReport({
  data,
  eventId,
}: {
  data: UserActivityReport;
  eventId?: number;
}) {
  if (!eventId) return undefined;
  return callWithRefreshTokenWrapper(() =>
    instance.post('/api/v2/userProfile/activities', data, { params: { eventId } }),
  );
}
