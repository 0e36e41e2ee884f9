import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import type { ClassicPerson, VenuePerson } from '@/api/records/community';
import {
  hasMatchmaking,
  userJoinedMatchmakingCommunitySelector,
} from '@/community/matchmakingSelectors';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import type { Person } from '@/components/avatars/types';
import { ATTENDEES_TO_SHOW } from '@/foundation/constants';
import { getAnswerState } from '@/foundation/event/answersSlice';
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

/** Whether they are known not to be. */
export function isOutsideCommunitySelector(state: RootState) {
  if (isJoinedAnyCommunitySelector(state)) return false;
  const { step } = getIsVenueCommunityEnabled(state) ? state.people : state.community;
  return hasMatchmaking(state) || step > 0;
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

/** As many as are shown. They stay the same while more people come. */
const getFirstPeople = createSelector(
  [getPeopleWithImages],
  (people) => people.slice(0, ATTENDEES_TO_SHOW + 1),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

/** How many people there are, and whose faces can be shown. */
export const getCommunityFaces = createSelector(
  [totalAttendeesSelector, getFirstPeople, getMatchmakingPeople],
  (total, people, matches) => matches ?? { total, people },
);

// The list

/** Somebody as a row shows them. */
export type Member = Person & { id: number };

const NOBODY: (ClassicPerson | VenuePerson)[] = [];

/** The same row for the same record, so that it isn't drawn anew. */
const toMember = weakMapMemoize((person: ClassicPerson | VenuePerson): Member => {
  const { firstName, lastName, photoUrl, title, company } = person;
  const row = { firstname: firstName, lastname: lastName, thumbnailUrl: photoUrl, title, company };
  if ('userProfileId' in person) return { ...row, id: person.userProfileId };
  const { id, prefix, suffix, thumbnailSet } = person;
  return { ...row, id, prefix, suffix, thumbnailSet };
});

/** The classic list is asked for once the membership is known. */
function questionOf(state: RootState) {
  if (getIsVenueCommunityEnabled(state)) return 'people';
  return state.answers.to.classicMembers ? 'classicMembers' : 'classicMembership';
}

/** Those who match the text in the field, as far as they have come. Until then, the last search's people stay. */
export const memberListSelector = createSelector(
  [
    getIsVenueCommunityEnabled,
    (state: RootState) => state.people,
    (state: RootState) => state.community,
    (state: RootState) => getAnswerState(state, questionOf(state)),
  ],
  (isVenue, directory, community, answer) => {
    const { query, people, listed, isLoadingList, isRefreshing, isInfinite } = isVenue
      ? directory
      : { ...community, people: community.attendeesList, query: community.query.q };
    const isAnswered = listed.count > 0 && listed.q === query;
    const isMissing = answer === 'missing';
    const isWhole = !isVenue && !query; // the classic list begins anew when the field is emptied
    const isShown = isAnswered || (listed.count > 0 && !isMissing && !isWhole);
    const next = listed.offset + listed.count;
    return {
      query,
      people: isShown ? people : NOBODY,
      isShown,
      /** The text that they match. */
      shownQuery: listed.q,
      /** Where the next page begins, if there is one. */
      next: isAnswered && next < listed.total ? next : undefined,
      /** The page that was asked for last didn't come. */
      isMissing,
      isOnItsWay: isLoadingList || isRefreshing || isInfinite,
      isRefreshing,
      isInfinite,
    };
  },
);

/** The others: nobody looks for themselves. */
export const membersSelector = createSelector(
  [
    (state: RootState) => memberListSelector(state).people,
    (state: RootState) => state.userProfile.person.id,
  ],
  (people, ownId) => people.map((one) => toMember(one)).filter(({ id }) => id !== ownId),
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
