import { getShownPerson } from '@/community/selectors';
import { removeProfileImage, uploadUserProfileImage } from '@/community/services/ownPicture';
import { useUpdateProfilePictureMutation } from '@/community/services/profileService';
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
  const isSavingImage = useStoreSelector((state) => state.userProfile.isSavingImage);
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const [updatePicture, { isLoading }] = useUpdateProfilePictureMutation();

  const inMatchmaking = {
    isSavingImage: isLoading,
    saveUserProfileImage: ({ image }: { image: UploadedFile }) => updatePicture({ eventId, image }),
    removeProfileImage: () => updatePicture({ eventId, image: null }),
  };
  const elsewhere = {
    isSavingImage,
    saveUserProfileImage: ({ image }: { image: UploadedFile }) =>
      dispatch(uploadUserProfileImage({ image })),
    removeProfileImage: () => dispatch(removeProfileImage({})),
  };
  return { userProfileImage: photo, ...(hasMatchmaking ? inMatchmaking : elsewhere) };
}
