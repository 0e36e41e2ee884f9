import { count, listOrNone, read, recognisedOrNone, withStatus } from '@/api/answers';
import { ClassicPerson, pageOf, VenuePerson } from '@/api/records/community';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';

const Membership = v.object({ joined: v.boolean() });
const Members = recognisedOrNone(v.object({ users: listOrNone(ClassicPerson), total: count }));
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

/** Asks the organiser to be let into a private community. */
export async function joinCommunityRequest(eventId: number) {
  const url = `/api/v2/community/${eventId}/private`;
  withStatus(200, await ajaxRequest({ method: 'post', url }));
}

/** Notes somebody as a lead of the person's, or no longer. */
export async function markLeadRequest(eventId: number, memberId: number, isLead: boolean) {
  const url = `/api/v2/community/${eventId}/lead/${memberId}`;
  withStatus(200, await ajaxRequest({ method: isLead ? 'put' : 'delete', url }));
}

/** What members are searched for. */
export type MembersQuery = { q: string; attribute?: string; sort?: string };

type MembersPage = Partial<MembersQuery> & {
  /** `view`: those who looked at the person's profile. `leads`: those whom the person noted. */
  filter?: string;
  count: number;
  offset?: number;
};

const searchMembers = async (eventId: number, params: object) => {
  const url = `/api/v2/community/${eventId}/search`;
  return read(Members, await ajaxRequest({ method: 'get', url, data: { params } }));
};

/** A page of the members, and how many there are in all. */
export const getCommunityMembers = (eventId: number, { q, ...page }: MembersPage) =>
  searchMembers(eventId, { ...page, q: q || undefined });

/** The same without what they may hide at the event: their accounts tell more. */
export const getMemberFaces: typeof getCommunityMembers = async (eventId, page) => {
  const { users, total } = await getCommunityMembers(eventId, page);
  const faceOf = ({ id, firstName, lastName, photoUrl }: ClassicPerson) =>
    v.parse(ClassicPerson, { id, firstName, lastName, photoUrl });
  return { users: users.map(faceOf), total };
};

/** The member with this id, if there is one. */
export const fetchSingleAttendeeRequest = async (eventId: number, userId: number) =>
  (await searchMembers(eventId, { userIds: userId })).users.at(0);

type Criterion = { field: string; value: string | number | boolean; action: string };

const searchPeople = async (eventId: number, search: object) => {
  const url = `/api/v2/people/events/${eventId}/userSearch`;
  return read(People, await ajaxRequest({ method: 'post', url, data: search }));
};

const ONBOARDED: Criterion = { field: 'LIFECYCLE', value: 'ONBOARDED', action: 'EQ' };
const SHOWN: Criterion = { field: 'IS_HIDDEN', value: false, action: 'EQ' };
const not = (id?: number): Criterion[] =>
  id ? [{ field: 'USER_PROFILE_ID', value: id, action: 'EXCLUDE' }] : [];
const matching = (text: string): Criterion[] =>
  text ? [{ field: 'COMMUNITY_MULTI_MATCH', value: text, action: 'MULTI_MATCH' }] : [];

const allOf = (criteria: Criterion[]) =>
  criteria.flatMap((criterion, at) => (at > 0 ? ['AND', criterion] : [criterion]));

/** A page of an event's directory, without the person who asks. */
export const searchEventPeople = (
  eventId: number,
  { query, ownId, ...page }: { query: string; ownId?: number; size: number; page: number },
) =>
  searchPeople(eventId, {
    ...page,
    criteria: allOf([ONBOARDED, SHOWN, ...not(ownId), ...matching(query)]),
  });

/** People of an event by their ids, whether the directory shows them or not. */
export const getEventPeople = async (eventId: number, ids: number[], ownId?: number) => {
  const named = ids.flatMap((id) => ['OR', { field: 'USER_PROFILE_ID', value: id, action: 'EQ' }]);
  const criteria = [...allOf([ONBOARDED, ...not(ownId)]), ...named];
  return (await searchPeople(eventId, { size: ids.length, page: 0, criteria })).content;
};

/** The person of an event with this address, in the community or not. */
export const getAttendeeByEmail = async (eventId: number, email: string) => {
  const criteria = [{ field: 'EMAIL', value: email, action: 'EQ' }];
  return (await searchPeople(eventId, { criteria })).content.at(0);
};

/** Shows the person in the event's people directory, or no longer. */
export const updatePeopleMember = (eventId: number, isHidden: boolean) =>
  ajaxRequest({
    method: 'put',
    url: `/api/v2/people/events/${eventId}/user/details`,
    data: { isHidden },
  });
