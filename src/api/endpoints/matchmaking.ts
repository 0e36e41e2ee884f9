import { checkedQuery } from '@/api/queryService';
import { pageOf } from '@/api/records/community';
import { AttributeDefinitions, PeopleProfile } from '@/api/records/profiles';

type OfEvent = { eventId: number };

/** The person's own matchmaking profile. */
export const ownProfileQuery = checkedQuery(PeopleProfile, ({ eventId }: OfEvent) => ({
  url: `/api/v2/people/events/${eventId}/profiles/me`,
}));

/** The fields that the organiser defined for it. */
export const attributesQuery = checkedQuery(AttributeDefinitions, ({ eventId }: OfEvent) => ({
  url: `/api/v2/people/events/${eventId}/attributes`,
}));

/** Those with whom the person shares most come first. */
export const firstMatchesQuery = checkedQuery(pageOf(PeopleProfile), ({ eventId }: OfEvent) => ({
  url: `/api/v2/people/events/${eventId}/profiles/search`,
  method: 'POST',
  data: {
    query: '',
    page: 0,
    size: 30,
    filters: [],
    sortOrder: { sortBy: 'COMMON_INTERESTS', direction: 'DESC' },
  },
}));
