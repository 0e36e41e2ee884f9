import { createSelector } from '@reduxjs/toolkit';
import { textIn } from '@/community/contactHeader';
import { toDisplayedPerson } from '@/community/displayedPerson';
import {
  hasMatchmaking,
  userMatchmakingProfileObjectSelector,
  userMatchmakingProfileSelector,
} from '@/community/matchmakingSelectors';
import type { DisplayedPerson } from '@/community/types';
import { getIsVenueEnabled } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';

export const getUserProfile = (state: RootState) => state.userProfile.person;

/** The signed-in person: as the event's people directory knows them, where the event has one. */
export const personSelector = createSelector(
  [getIsVenueEnabled, (state: RootState) => state.userProfile.userVenueProfile, getUserProfile],
  (isVenueEnabled, venueProfile, account): DisplayedPerson | null => {
    if (!isVenueEnabled) return account.id ? toDisplayedPerson(account.id, account) : null;
    const { userProfileId, linkedinId: linkedinUrl } = venueProfile;
    return userProfileId
      ? { ...toDisplayedPerson(userProfileId, venueProfile), linkedinUrl }
      : null;
  },
);

/** The signed-in person as others see them: by the matchmaking profile where the event has one. */
export const getShownPerson = createSelector(
  [
    hasMatchmaking,
    (state: RootState) => userMatchmakingProfileSelector(state)?.userProfileId,
    userMatchmakingProfileObjectSelector,
    personSelector,
  ],
  (isMatched, id, profile, person) =>
    isMatched
      ? {
          id,
          photo: textIn(profile.thumbnailUrl),
          firstName: textIn(profile.firstName),
          lastName: textIn(profile.lastName),
          company: textIn(profile.company),
          title: textIn(profile.title),
        }
      : {
          id: person?.id,
          photo: person?.photoUrl,
          firstName: person?.firstname,
          lastName: person?.lastname,
          company: person?.company,
          title: person?.title,
        },
);
