import { count, goodOnes, read, withStatus } from '@/api/answers';
import { ClassicPerson, pageOf, VenuePerson } from '@/api/records/community';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';

const Membership = v.object({ joined: v.boolean() });
const Members = v.object({ users: goodOnes(ClassicPerson), total: count });
const People = pageOf(VenuePerson);

/** Whether the person has joined an event's community. */
export async function hasJoinedCommunity(eventId: number): Promise<boolean> {
  const answer = await ajaxRequest({ method: 'get', url: `/api/v2/community/${eventId}` });
  return read(Membership, answer).joined;
}

/** Without a code only a public community takes people in. */
export async function joinEventCommunity(eventId: number, code: string) {
  const query = code ? `?code=${encodeURIComponent(code)}` : '';
  const url = `/api/v2/community/${eventId}${query}`;
  withStatus(200, await ajaxRequest({ method: 'post', url }));
}

export async function leaveEventCommunity(eventId: number) {
  withStatus(200, await ajaxRequest({ method: 'delete', url: `/api/v2/community/${eventId}` }));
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
) {
  const url = `/api/v2/community/${eventId}/search`;
  return read(Members, await ajaxRequest({ method: 'get', url, data: { params } }));
}

/** The first people of an event's directory, without the person who asks. */
export async function searchEventPeople(
  eventId: number,
  { size, page, ownId }: { size: number; page: number; ownId?: number },
) {
  const criteria = [
    { field: 'LIFECYCLE', value: 'ONBOARDED', action: 'EQ' },
    'AND',
    { field: 'IS_HIDDEN', value: false, action: 'EQ' },
    ...(ownId ? ['AND', { field: 'USER_PROFILE_ID', value: ownId, action: 'EXCLUDE' }] : []),
  ];
  const url = `/api/v2/people/events/${eventId}/userSearch`;
  return read(People, await ajaxRequest({ method: 'post', url, data: { size, page, criteria } }));
}

/** The person of an event with this address, in the community or not. */
export async function findPersonByEmail(eventId: number, email: string) {
  const url = `/api/v2/people/events/${eventId}/userSearch`;
  const criteria = [{ field: 'EMAIL', value: email, action: 'EQ' }];
  return read(People, await ajaxRequest({ method: 'post', url, data: { criteria } })).content.at(0);
}

/** Shows the person in the event's people directory, or no longer. */
export const showInEventPeople = (eventId: number, isHidden: boolean) =>
  ajaxRequest({
    method: 'put',
    url: `/api/v2/people/events/${eventId}/user/details`,
    data: { isHidden },
  });
