import { createSelector } from '@reduxjs/toolkit';
import { textIn, userMatchmakingProfileObjectSelector } from '@/community/matchmakingSelectors';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import type { DisplayedPerson } from '@/community/types';
import {
  eventIdSelector,
  getIsVenueCommunityEnabled,
  getIsVenueEnabled,
} from '@/foundation/event/selectors';
import { featureFlagKeys, getFeatureFlagFromStore } from '@/foundation/flags/featureFlags';
import type { RootState } from '@/foundation/store/types';

export const getUserProfile = (state: RootState) => state.userProfile.person;

/** The signed-in person: as the event's people directory knows them, where the event has one. */
export const personSelector = createSelector(
  [getIsVenueEnabled, (state: RootState) => state.userProfile.userVenueProfile, getUserProfile],
  (isVenueEnabled, venueProfile, account): DisplayedPerson | null => {
    const { firstName, lastName, title, company, photoUrl } = isVenueEnabled
      ? venueProfile
      : account;
    const id = isVenueEnabled ? venueProfile.userProfileId : account.id;
    if (id === undefined) return null;
    return { id, firstname: firstName, lastname: lastName, title, company, photoUrl };
  },
);

/** The signed-in person as others see them: by the matchmaking profile where the event has one. */
export const getShownPerson = createSelector(
  [
    (state: RootState) =>
      Boolean(getFeatureFlagFromStore(state, featureFlagKeys.hasMatchmakingEnabled)),
    userMatchmakingProfileObjectSelector,
    personSelector,
  ],
  (hasMatchmaking, profile, person) =>
    hasMatchmaking
      ? {
          photo: textIn(profile.thumbnailUrl),
          firstName: textIn(profile.firstName),
          lastName: textIn(profile.lastName),
          company: textIn(profile.company),
          title: textIn(profile.title),
        }
      : {
          photo: person?.photoUrl,
          firstName: person?.firstname,
          lastName: person?.lastname,
          company: person?.company,
          title: person?.title,
        },
);

/** How many people the event's community has, of whichever kind it is. */
export const totalAttendeesSelector = (state: RootState) =>
  getIsVenueEnabled(state) ? (state.people.meta.totalElements ?? 0) : state.community.total;

/** Whether the person is one of them. */
export const isJoinedAnyCommunitySelector = (state: RootState) =>
  getIsVenueCommunityEnabled(state) ? state.people.isJoined : state.community.isJoined;

/** A join is under way. */
export const getIsLoading = (state: RootState) =>
  state.people.isLoadingJoin || state.community.isLoadingJoin;

const NOBODY_YET = { peopleWithImages: [], page: { totalElements: 0 } };

/** With matchmaking on, the first people that it found. */
const getMatchmakingPeople = createSelector(
  [
    (state: RootState) => {
      if (!getFeatureFlagFromStore(state, featureFlagKeys.hasMatchmakingEnabled)) return undefined;
      const { getJoinCommunityPeople } = matchmakingPeopleService.endpoints;
      const found = getJoinCommunityPeople.select({ eventId: eventIdSelector(state) })(state);
      return found.data ?? NOBODY_YET;
    },
  ],
  (answer) => answer && { total: answer.page.totalElements, people: answer.peopleWithImages },
);

const hasPicture = ({ photoUrl }: { photoUrl: string }) => Boolean(photoUrl);

/** People of the event's community, those with a picture first. */
export const getPeopleWithImages = createSelector(
  [
    (state: RootState) =>
      getIsVenueEnabled(state) ? state.people.people : state.community.attendeesList,
  ],
  (people) => [...people.filter(hasPicture), ...people.filter((one) => !hasPicture(one))],
);

/** How many there are, and whose faces can be shown. */
export const getCommunityFaces = createSelector(
  [totalAttendeesSelector, getPeopleWithImages, getMatchmakingPeople],
  (total, people, matches) => matches ?? { total, people },
);
