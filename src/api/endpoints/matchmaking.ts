import { checkedQuery } from '@/api/queryService';
import { pageOf } from '@/api/records/community';
import { HeldProfile, MatchedPerson, PeopleProfile } from '@/api/records/matchmaking';
import { AttributeDefinitions } from '@/api/records/profiles';
import * as v from '@/api/valibot';

type OfEvent = { eventId: number };

/** Whom somebody looks for in an event's matchmaking community. */
export type PeopleSearch = OfEvent & {
  query: string;
  /** Interests, of which a person has one at least. */
  filters: string[];
  sortBy: 'COMMON_INTERESTS' | 'ALPHABETICAL_NAME';
  sortOrder: 'ASC' | 'DESC';
};

const PAGE_SIZE = 30;

const profilesOf = (eventId: number) => `/api/v2/people/events/${eventId}/profiles`;

const askForOwnProfile = ({ eventId }: OfEvent) => ({ url: `${profilesOf(eventId)}/me` });

/** The person's own matchmaking profile. */
export const ownProfileQuery = checkedQuery(PeopleProfile, askForOwnProfile);

/** The same for a save, with all that the server has. */
export const heldProfileQuery = checkedQuery(HeldProfile, askForOwnProfile);

/** Saves it whole: an attribute that is left out is gone. */
export const ownProfileUpdate = (event: OfEvent, data: HeldProfile) => ({
  ...askForOwnProfile(event),
  method: 'PUT',
  data,
});

/** The fields that the organiser defined for it. */
export const attributesQuery = checkedQuery(AttributeDefinitions, ({ eventId }: OfEvent) => ({
  url: `/api/v2/people/events/${eventId}/attributes`,
}));

/** The search takes a list in which every second entry says how to go on. */
export const transformInterestFilters = (interests: string[]) =>
  interests.flatMap((interest, index) => {
    const value = { first: 'interests', second: interest };
    const filter = { field: 'ATTRIBUTES_STRING', value, action: 'EQ' };
    return index > 0 ? ['OR', filter] : [filter];
  });

const searchFor = (search: PeopleSearch, page: number) => ({
  url: `${profilesOf(search.eventId)}/search`,
  method: 'POST',
  data: {
    query: search.query,
    page,
    size: PAGE_SIZE,
    filters: transformInterestFilters(search.filters),
    sortOrder: { sortBy: search.sortBy, direction: search.sortOrder },
  },
});

const FoundPeople = pageOf(MatchedPerson);
export type FoundPeople = v.InferOutput<typeof FoundPeople>;

/** One page of a search, counted from 0. */
export const searchPeopleQuery = checkedQuery(
  FoundPeople,
  ({ queryArg, pageParam }: { queryArg: PeopleSearch; pageParam: number }) =>
    searchFor(queryArg, pageParam),
);

const Faces = v.pipe(
  FoundPeople,
  v.transform(({ content, page }) => {
    const faces = content.map(({ thumbnailUrl }) => ({ photoUrl: thumbnailUrl }));
    const [drawn, missing] = [true, false].map((has) =>
      faces.filter(({ photoUrl }) => Boolean(photoUrl) === has),
    );
    return { peopleWithImages: [...drawn, ...missing], page };
  }),
);

/** How many people there are, and the faces of some, those with a picture first. */
export const joinCommunityPeopleQuery = checkedQuery(Faces, ({ eventId }: OfEvent) =>
  searchFor({ eventId, query: '', filters: [], sortBy: 'COMMON_INTERESTS', sortOrder: 'DESC' }, 0),
);

export const personQuery = checkedQuery(
  MatchedPerson,
  ({ eventId, contactId }: OfEvent & { contactId: number | string }) => ({
    url: `${profilesOf(eventId)}/${encodeURIComponent(contactId)}`,
  }),
);
