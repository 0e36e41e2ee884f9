import { uploadProfileImage, uploadToCloudinary } from '@/api/endpoints/pictures';
import { updateUserNetworkingProfile } from '@/api/endpoints/profiles';
import type { ProfileAttribute } from '@/api/records/profiles';
import { getUserProfileData, getVenueUserProfileDetails } from '@/community/services/readProfile';
import { changeAccount, changeVenueProfile } from '@/community/services/saveProfile';
import type { EditProfileValues } from '@/community/types';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector, getIsVenueEnabled } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import type { UploadedFile } from '@/platform/filePart/types';

type Editing = {
  /** The picture is changed in the profile editor, which goes on with these values. */
  isEditProfile?: boolean;
  formValues?: Partial<EditProfileValues>;
};
type Change = Editing & { image?: UploadedFile };

/** Shows the avatar as busy. Who changes the picture hears of each failure. */
const savingPicture =
  (errorType: string, save: AsyncAction<Promise<void>>): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.PROFILE_PIC_UPLOAD_START });
    try {
      await dispatch(save);
    } catch (error) {
      onError({ error, errorType, isAwaited: true });
    }
    dispatch({ type: types.PROFILE_PIC_UPLOAD_FAILED }); // also after a success: it is no longer busy
  };

/** Puts the picture on the image host. Undefined: that failed, and the person was told. */
const addressOf = async (image?: UploadedFile) => (image ? uploadToCloudinary(image) : '');

/** In the event's people directory, with what the editor holds unsaved. */
const changeVenuePicture = ({ image, isEditProfile, formValues = {} }: Change) =>
  savingPicture(ERROR_TYPES.venueProfileImageUpdateFailed, async (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    const photoUrl = await addressOf(image);
    if (photoUrl === undefined) return;
    const { profileImage: _, ...typed } = isEditProfile ? formValues : {};
    await dispatch(changeVenueProfile(eventId, { ...typed, photoUrl }));
  });

const uploadAccountPicture = (image: UploadedFile) =>
  savingPicture(ERROR_TYPES.uploadImageFailed, async (dispatch) => {
    const profileImage = await uploadProfileImage(image);
    if (profileImage) dispatch({ type: types.PROFILE_PIC_UPLOADED, payload: { profileImage } });
    await dispatch(getUserProfileData()); // the address need not come with the answer
  });

/** Puts a new picture on the profile that others see in the open event. */
export const uploadUserProfileImage =
  (change: Change): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (getIsVenueEnabled(getState())) await dispatch(changeVenuePicture(change));
    else if (change.image) await dispatch(uploadAccountPicture(change.image));
  };

export const removeProfileImage =
  (editing: Editing): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const remove = getIsVenueEnabled(getState())
      ? changeVenuePicture(editing)
      : savingPicture(ERROR_TYPES.removeProfileImageFailed, (inner) =>
          inner(changeAccount({ photoUrl: '' })),
        );
    await dispatch(remove);
  };

/**
 * The same for the networking profile, together with the fields that its editor holds. Gives the
 * address of the picture, an empty one after a removal, and nothing after a failure.
 */
export const changeNetworkingProfileImage =
  ({
    image,
    data,
  }: {
    image?: UploadedFile;
    data: ProfileAttribute[];
  }): AsyncAction<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    let saved: string | undefined;
    const eventId = eventIdSelector(getState());
    const save = savingPicture(ERROR_TYPES.venueProfileImageUpdateFailed, async () => {
      const value = await addressOf(image);
      if (value === undefined) return;
      const picture = { key: 'thumbnailUrl', value, visibility: FIELD_VISIBILITY.public };
      await updateUserNetworkingProfile(eventId, [...data, picture]);
      saved = value;
    });
    await dispatch(save);
    if (saved !== undefined) dispatch(getVenueUserProfileDetails(eventId));
    return saved;
  };
