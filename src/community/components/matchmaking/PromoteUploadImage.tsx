import { setImageShown } from '@/community/actions';
import { PicturePromotion } from '@/community/components/PicturePromotion';
import { useUpdateProfilePictureMutation } from '@/community/services/profileService';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Asks for a picture. Closes with either answer. */
export function PromoteUploadImage() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const [updatePicture, { isLoading }] = useUpdateProfilePictureMutation();
  const close = () => dispatch(setImageShown(eventId));
  return (
    <PicturePromotion
      isSaving={isLoading}
      save={({ image }) => {
        updatePicture({ eventId, image });
        close();
      }}
      skip={close}
    />
  );
}
