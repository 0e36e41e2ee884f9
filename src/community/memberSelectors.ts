import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import type { ClassicPerson, VenuePerson } from '@/api/records/community';
import {
  hasMatchmaking,
  userJoinedMatchmakingCommunitySelector,
} from '@/community/matchmakingSelectors';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import type { Person } from '@/components/avatars/types';
import {
  eventIdSelector,
  getIsVenueCommunityEnabled,
  getIsVenueEnabled,
} from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';

// Who is in the community of the open event, of whichever kind it is

/** Whether the signed-in person is. */
export function isJoinedAnyCommunitySelector(state: RootState) {
  if (hasMatchmaking(state)) return userJoinedMatchmakingCommunitySelector(state);
  return getIsVenueCommunityEnabled(state) ? state.people.isJoined : state.community.isJoined;
}

// Faces

export const totalAttendeesSelector = (state: RootState) =>
  getIsVenueEnabled(state) ? (state.people.meta.totalElements ?? 0) : state.community.total;

const hasPicture = ({ photoUrl }: { photoUrl: string }) => Boolean(photoUrl);

/** Those with a picture first. */
export const getPeopleWithImages = createSelector(
  [
    (state: RootState) =>
      getIsVenueEnabled(state) ? state.people.people : state.community.attendeesList,
  ],
  (people) => [...people.filter(hasPicture), ...people.filter((one) => !hasPicture(one))],
);

const NOBODY_YET = { peopleWithImages: [], page: { totalElements: 0 } };

const getMatchmakingPeople = createSelector(
  [
    (state: RootState) => {
      if (!hasMatchmaking(state)) return undefined;
      const { getJoinCommunityPeople } = matchmakingPeopleService.endpoints;
      const found = getJoinCommunityPeople.select({ eventId: eventIdSelector(state) })(state);
      return found.data ?? NOBODY_YET;
    },
  ],
  (answer) => answer && { total: answer.page.totalElements, people: answer.peopleWithImages },
);

/** How many people there are, and whose faces can be shown. */
export const getCommunityFaces = createSelector(
  [totalAttendeesSelector, getPeopleWithImages, getMatchmakingPeople],
  (total, people, matches) => matches ?? { total, people },
);

// The list

/** Somebody as a row shows them. */
export type Member = Person & { id: number };

/** The same row for the same record, so that it isn't drawn anew. */
const toMember = weakMapMemoize((person: ClassicPerson | VenuePerson): Member => {
  const { firstName, lastName, photoUrl, title, company } = person;
  const row = { firstname: firstName, lastname: lastName, thumbnailUrl: photoUrl, title, company };
  if ('userProfileId' in person) return { ...row, id: person.userProfileId };
  const { id, prefix, suffix, thumbnailSet } = person;
  return { ...row, id, prefix, suffix, thumbnailSet };
});

/** The others: nobody looks for themselves. */
export const membersSelector = createSelector(
  [
    (state: RootState): (ClassicPerson | VenuePerson)[] =>
      getIsVenueCommunityEnabled(state) ? state.people.people : state.community.attendeesList,
    (state: RootState) => state.userProfile.person.id,
  ],
  (people, ownId) => people.map((one) => toMember(one)).filter(({ id }) => id !== ownId),
);

/** How far the list has come. */
type MemberList = {
  /** What is looked for. */
  query: string;
  /** The list is the one for `query`. */
  isAnswered: boolean;
  /** Further pages are still to come. */
  hasMore: boolean;
  isLoadingList: boolean;
  isRefreshing: boolean;
  isInfinite: boolean;
};

export const memberListSelector = createSelector(
  [
    getIsVenueCommunityEnabled,
    (state: RootState) => state.people,
    (state: RootState) => state.community,
  ],
  (isVenue, { meta, ...people }, { query, listed, total, ...classic }): MemberList => {
    const { isLoadingList, isRefreshing, isInfinite } = isVenue ? people : classic;
    const flags = { isLoadingList, isRefreshing, isInfinite };
    if (isVenue) {
      const { number: last, totalPages = 0 } = meta;
      const isAnswered = last !== undefined && meta.query === people.query;
      const hasMore = isAnswered && last + 1 < totalPages;
      return { ...flags, query: people.query, isAnswered, hasMore };
    }
    const isAnswered = listed.count > 0 && listed.q === query.q;
    return { ...flags, query: query.q, isAnswered, hasMore: isAnswered && listed.count < total };
  },
);

// One of them

type Named = { attendeeId: number };

export function getAttendeeSelector({ community }: RootState, { attendeeId }: Named) {
  const { attendeesList, whoViewedList, singleAttendees } = community;
  return [attendeesList, whoViewedList, singleAttendees].flat().find(({ id }) => id === attendeeId);
}

export const getVenueAttendeeSelector = (
  { people: { people, singlePeople } }: RootState,
  { attendeeId }: Named,
) => [...people, ...singlePeople].find(({ userProfileId }) => userProfileId === attendeeId) ?? null;
