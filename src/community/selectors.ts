import { createSelector } from '@reduxjs/toolkit';
import type { DisplayedPerson, ProfileAttribute } from '@/community/types';
import { getIsVenueEnabled } from '@/foundation/event/selectors';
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

const NO_PROFILE: Record<string, ProfileAttribute | undefined> = {};

/** The person's own matchmaking profile, field by field. Nothing is cached before it is asked for. */
export const userMatchmakingProfileObjectSelector = (_: RootState) => NO_PROFILE;

export const queryArgsSelector = (state: RootState) => state.matchingCommunity.queryArgs;
