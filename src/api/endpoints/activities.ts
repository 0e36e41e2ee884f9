/*
 * Posts a report of what somebody looked at in an event, with the event's id in the query.
 */
import { ajaxRequest } from '@/api/requests';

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
  // An id of 0 counts as missing too: no request goes out.
  if (!eventId) return undefined;
  const url = `/api/v2/userProfile/activities?eventId=${eventId}`;
  return ajaxRequest({ method: 'post', url, data });
}
