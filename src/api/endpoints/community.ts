import { isRecord, recordOf } from '@/api/answers';
import { ajaxRequest } from '@/api/requests';
import type { Person } from '@/community/types';

/** Whether the person has joined an event's community. */
export async function hasJoinedCommunity(eventId: number): Promise<boolean> {
  const answer = await ajaxRequest({ method: 'get', url: `/api/v2/community/${eventId}` });
  return Boolean(recordOf(answer).joined);
}

/** Without a code only a public community takes people in. */
export async function joinEventCommunity(eventId: number, code: string) {
  const query = code ? `?code=${encodeURIComponent(code)}` : '';
  const answer = await ajaxRequest({ method: 'post', url: `/api/v2/community/${eventId}${query}` });
  if (answer.status !== 200) throw new Error(`Wrong status: ${answer.status}`);
}

export async function leaveEventCommunity(eventId: number) {
  const answer = await ajaxRequest({ method: 'delete', url: `/api/v2/community/${eventId}` });
  if (answer.status !== 200) throw new Error(`Wrong status: ${answer.status}`);
}

/** A page of the members, and how many there are in all. */
export async function getCommunityMembers(
  eventId: number,
  params: {
    count: number;
    /** `view`: those who looked at the person's profile. */
    filter?: string | null;
    /** Only the person with this id. */
    userIds?: number;
  },
): Promise<{ users: Person[]; total: number }> {
  const url = `/api/v2/community/${eventId}/search`;
  const { users, total } = recordOf(await ajaxRequest({ method: 'get', url, data: { params } }));
  return {
    users: Array.isArray(users) ? users.filter(isRecord) : [],
    total: Number(total) || 0,
  };
}

type Page = { totalElements?: number };

/** The first people of an event's directory, without the person who asks. */
export async function searchEventPeople(
  eventId: number,
  { size, page, ownId }: { size: number; page: number; ownId?: number },
): Promise<{ content: Person[]; page: Page }> {
  const criteria = [
    { field: 'LIFECYCLE', value: 'ONBOARDED', action: 'EQ' },
    'AND',
    { field: 'IS_HIDDEN', value: false, action: 'EQ' },
    ...(ownId ? ['AND', { field: 'USER_PROFILE_ID', value: ownId, action: 'EXCLUDE' }] : []),
  ];
  const url = `/api/v2/people/events/${eventId}/userSearch`;
  const answer = recordOf(
    await ajaxRequest({ method: 'post', url, data: { size, page, criteria } }),
  );
  return {
    content: Array.isArray(answer.content) ? answer.content.filter(isRecord) : [],
    page: isRecord(answer.page) ? answer.page : {},
  };
}

/** The person of an event with this address, in the community or not. */
export async function findPersonByEmail(
  eventId: number,
  email: string,
): Promise<Person | undefined> {
  const url = `/api/v2/people/events/${eventId}/userSearch`;
  const criteria = [{ field: 'EMAIL', value: email, action: 'EQ' }];
  const { content } = recordOf(await ajaxRequest({ method: 'post', url, data: { criteria } }));
  return Array.isArray(content) ? content.find(isRecord) : undefined;
}

/** Shows the person in the event's people directory, or no longer. */
export const showInEventPeople = (eventId: number, isHidden: boolean) =>
  ajaxRequest({
    method: 'put',
    url: `/api/v2/people/events/${eventId}/user/details`,
    data: { isHidden },
  });
