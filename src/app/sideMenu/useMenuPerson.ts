import { getShownPerson } from '@/community/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** The signed-in person, with what their account says where the event knows less. */
export function useMenuPerson() {
  const shown = useStoreSelector(getShownPerson);
  const { userProfileData, isSavingImage } = useStoreSelector((state) => state.userProfile);
  return {
    ...shown,
    company: shown.company || userProfileData.company,
    title: shown.title || userProfileData.title,
    isSavingImage,
  };
}
