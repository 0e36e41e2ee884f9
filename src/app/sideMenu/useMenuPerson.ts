import { personSelector, userMatchmakingProfileObjectSelector } from '@/community/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** The signed-in person, as the matchmaking profile or else the directory knows them. */
export function useMenuPerson() {
  const hasMatchmaking = Boolean(useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled));
  const person = useStoreSelector(personSelector);
  const profile = useStoreSelector(userMatchmakingProfileObjectSelector);
  const { userProfileData, isSavingImage } = useStoreSelector((state) => state.userProfile);
  const shown = hasMatchmaking
    ? {
        photo: profile.thumbnailUrl?.value,
        firstName: profile.firstName?.value,
        lastName: profile.lastName?.value,
        company: profile.company?.value,
        title: profile.title?.value,
      }
    : {
        photo: person?.photoUrl,
        firstName: person?.firstname,
        lastName: person?.lastname,
        company: person?.company,
        title: person?.title,
      };
  return {
    ...shown,
    company: shown.company || userProfileData.company,
    title: shown.title || userProfileData.title,
    isSavingImage,
  };
}
