import { createSelector } from '@reduxjs/toolkit';
import type { ProfileAttribute } from '@/api/records/profiles';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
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

/** Some fields hold a list, or a yes or no. */
const textOf = (attribute?: ProfileAttribute) =>
  typeof attribute?.value === 'string' ? attribute.value : undefined;

const getOwnProfile = (state: RootState) =>
  profileService.endpoints.getProfile.select({ eventId: eventIdSelector(state) })(state).data;

/** The person's own matchmaking profile, field by field. Nothing is cached before it is asked for. */
export const userMatchmakingProfileObjectSelector = createSelector(
  [getOwnProfile],
  (profile): Record<string, ProfileAttribute | undefined> =>
    Object.fromEntries((profile?.attributes ?? []).map((field) => [field.key, field])),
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
          photo: textOf(profile.thumbnailUrl),
          firstName: textOf(profile.firstName),
          lastName: textOf(profile.lastName),
          company: textOf(profile.company),
          title: textOf(profile.title),
        }
      : {
          photo: person?.photoUrl,
          firstName: person?.firstname,
          lastName: person?.lastname,
          company: person?.company,
          title: person?.title,
        },
);

export const queryArgsSelector = (state: RootState) => state.matchingCommunity.queryArgs;

/** How many people the event's community has, of whichever kind it is. */
export const totalAttendeesSelector = (state: RootState) =>
  getIsVenueEnabled(state) ? (state.people.meta.totalElements ?? 0) : state.community.total;

/** Whether the person is one of them. */
export const isJoinedAnyCommunitySelector = (state: RootState) =>
  getIsVenueCommunityEnabled(state) ? state.people.isJoined : state.community.isJoined;

/** A join is under way. */
export const getIsLoading = (state: RootState) =>
  state.people.isLoadingJoin || state.community.isLoadingJoin;

const NOBODY_YET = { content: [], page: { totalElements: 0 } };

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
  (answer) =>
    answer && {
      total: answer.page.totalElements,
      people: answer.content.map(({ attributes }) => ({
        photoUrl: textOf(attributes.find(({ key }) => key === 'thumbnailUrl')),
      })),
    },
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
