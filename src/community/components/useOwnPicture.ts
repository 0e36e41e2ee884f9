/*
 * Gathers the person's shown picture, whether it is being saved, and the ways to replace or remove
 * it. Both ways run through one function, which picks the service by what the event offers.
 */
import { getShownPerson } from '@/community/selectors';
import {
  changeNetworkingProfileImage,
  removeProfileImage,
  uploadUserProfileImage,
} from '@/community/services/ownPicture';
import { useUpdateProfilePictureMutation } from '@/community/services/profileService';
import { useHasNetworkingProfile } from '@/community/useHasNetworkingProfile';
import { eventIdSelector } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import type { UploadedFile } from '@/platform/filePart/types';

/** The person's picture as others see it in the open event, for a `UserProfilePictureDump`. */
export function useOwnPicture() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const { photo } = useStoreSelector(getShownPerson);
  // One flag comes from the store and the other from the mutation. Either is enough to show that a
  // save is going on.
  const isSavingImage = useStoreSelector((state) => state.userProfile.isSavingImage);
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const [updatePicture, { isLoading }] = useUpdateProfilePictureMutation();

  const hasNetworkingProfile = useHasNetworkingProfile();

  // Without an image, the picture is removed. Matchmaking is asked first, so it wins where there
  // is a networking profile too.
  function change(image?: UploadedFile) {
    if (hasMatchmaking) return updatePicture({ eventId, image: image ?? null });
    if (hasNetworkingProfile) return dispatch(changeNetworkingProfileImage(image));
    return dispatch(image ? uploadUserProfileImage(image) : removeProfileImage());
  }

  return {
    userProfileImage: photo,
    isSavingImage: isSavingImage || isLoading,
    saveUserProfileImage: change,
    // Wrapped so that an argument from the caller, such as a press event, isn't taken for an
    // image.
    removeProfileImage: () => change(),
  };
}
