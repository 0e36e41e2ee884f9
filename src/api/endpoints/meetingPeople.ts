/*
 * Finds people by their profile ids, in the event's directory or in its matchmaking community.
 * Each query names an answer's schema, builds the request, and shapes the result into
 * `MeetingPerson`. Callers can therefore treat both sources alike, with `contactId` as the mark of
 * the matchmaking community.
 */
import { goodOnesOrNone, listOrNone, recognisedOrNone } from '@/api/answers';
import { checkedQuery } from '@/api/queryService';
import { VenuePerson } from '@/api/records/community';
import { MatchedPerson } from '@/api/records/matchmaking';
import * as v from '@/api/valibot';

type OfEvent = { eventId: number };
export type ByProfileId = OfEvent & { userProfileId: number };
export type ByProfileIds = OfEvent & { userProfileIds: number[] };

/** Somebody whom the person meets, from the directory or the matchmaking community. */
export type MeetingPerson = Pick<
  VenuePerson,
  'userProfileId' | 'firstName' | 'lastName' | 'title' | 'company' | 'photoUrl' | 'isHidden'
> & {
  /** In the matchmaking community. */
  contactId?: number | string;
};

const peopleOf = (eventId: number) => `/api/v2/people/events/${eventId}`;

const equals = (field: string, value: string | number) => ({ field, value, action: 'EQ' });

export const getPeopleByProfileIds = checkedQuery(
  recognisedOrNone(v.object({ content: listOrNone(VenuePerson) })),
  ({ eventId, userProfileIds }: ByProfileIds) => {
    // Conditions are joined by an 'OR' between them, never before the first: ids 5 and 9 become
    // [5, 'OR', 9], each id standing for its condition.
    const ids = userProfileIds.flatMap((id, index) => {
      const condition = equals('USER_PROFILE_ID', id);
      return index > 0 ? ['OR', condition] : [condition];
    });
    // `ids` counts the joining words too, so two people ask for a page of 3, which is still enough
    // for everyone. With no ids the size is 0 and only the LIFECYCLE condition is left.
    return {
      url: `${peopleOf(eventId)}/userSearch`,
      method: 'POST',
      data: { size: ids.length, page: 0, criteria: [equals('LIFECYCLE', 'ONBOARDED'), ...ids] },
    };
  },
  ({ content }): MeetingPerson[] => content,
);

export const getPersonByProfileId = checkedQuery(
  VenuePerson,
  ({ eventId, userProfileId }: ByProfileId) => ({
    url: `${peopleOf(eventId)}/user/details/search/${userProfileId}`,
  }),
  (person): MeetingPerson => person,
);

/**
 * The body is the bare list of ids. The picture is called `thumbnailUrl` here and is renamed to
 * `photoUrl`, the name that the directory uses.
 */
export const getMatchmakingPeopleByProfileIds = checkedQuery(
  goodOnesOrNone(MatchedPerson),
  ({ eventId, userProfileIds }: ByProfileIds) => ({
    url: `${peopleOf(eventId)}/profiles/byUserProfileIds`,
    method: 'POST',
    data: userProfileIds,
  }),
  (people): MeetingPerson[] =>
    people.map(({ thumbnailUrl, ...person }) => ({ ...person, photoUrl: thumbnailUrl })),
);
