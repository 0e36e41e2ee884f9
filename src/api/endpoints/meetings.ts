import { goodOnes } from '@/api/answers';
import { checkedQuery } from '@/api/queryService';
import { Meeting } from '@/api/records/meetings';
import * as v from '@/api/valibot';

/** More than anybody has at one event. */
const ALL = 250;

const Meetings = v.pipe(
  v.object({ content: goodOnes(Meeting) }),
  v.transform(({ content }) => content),
);

export const meetingsQuery = checkedQuery(
  Meetings,
  ({ eventId }: { eventId: number; deletedMeetingId?: number | null }) => ({
    url: `/api/v2/meetings/events/${eventId}/scheduledMeetings`,
    params: { size: ALL, page: 0, statusFilterList: 'PENDING,SCHEDULED' },
  }),
);
