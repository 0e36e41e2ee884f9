import { uploadProfileImage, uploadToCloudinary } from '@/api/endpoints/pictures';
import { ANEW } from '@/api/queryService';
import { profileService } from '@/community/services/profileService';
import { getUserProfileData, getVenueUserProfileDetails } from '@/community/services/readProfile';
import {
  changeAccount,
  changeNetworkingProfile,
  updateVenueProfileDetails,
} from '@/community/services/saveProfile';
import { inPictureQueue } from '@/community/services/saveWhole';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector, getIsVenueEnabled } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import type { UploadedFile } from '@/platform/filePart/types';

type Save = (eventId: number) => AsyncAction<Promise<void>>;

/** Shows the avatar as busy. Who changes the picture hears of each failure. */
const savingPicture =
  (errorType: string, save: Save): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const eventId = eventIdSelector(getState()); // another one may be open once it is uploaded
    try {
      await inPictureQueue(() => {
        dispatch({ type: types.PROFILE_PIC_UPLOAD_START });
        return dispatch(save(eventId));
      });
      // The event's profile tells whether the community asks for a picture. Nobody waits for it.
      const { getProfile } = profileService.endpoints;
      if (eventId) dispatch(getProfile.initiate({ eventId }, ANEW));
    } catch (error) {
      onError({ error, errorType, isAwaited: true });
    }
    dispatch({ type: types.PROFILE_PIC_UPLOAD_FAILED }); // also after a success: it is no longer busy
  };

/** Puts the picture on the image host. Undefined: that failed, and the person was told. */
const addressOf = async (image?: UploadedFile) => (image ? uploadToCloudinary(image) : '');

/** In the event's people directory. */
const changeVenuePicture = (image?: UploadedFile) =>
  savingPicture(ERROR_TYPES.venueProfileImageUpdateFailed, (eventId) => async (dispatch) => {
    const photoUrl = await addressOf(image);
    if (photoUrl !== undefined) await dispatch(updateVenueProfileDetails(eventId, { photoUrl }));
  });

const uploadAccountPicture = (image: UploadedFile) =>
  savingPicture(ERROR_TYPES.uploadImageFailed, () => async (dispatch) => {
    const profileImage = await uploadProfileImage(image);
    if (profileImage) dispatch({ type: types.PROFILE_PIC_UPLOADED, payload: { profileImage } });
    await dispatch(getUserProfileData()); // the address need not come with the answer
  });

/** Puts a new picture on the profile that others see in the open event. */
export const uploadUserProfileImage =
  (image: UploadedFile): AsyncAction<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      getIsVenueEnabled(getState()) ? changeVenuePicture(image) : uploadAccountPicture(image),
    );

export const removeProfileImage = (): AsyncAction<Promise<void>> => (dispatch, getState) =>
  dispatch(
    getIsVenueEnabled(getState())
      ? changeVenuePicture()
      : savingPicture(ERROR_TYPES.removeProfileImageFailed, () => changeAccount({ photoUrl: '' })),
  );

/** The same where the event has a networking profile. Without a picture, there is none any more. */
export const changeNetworkingProfileImage = (image?: UploadedFile) =>
  savingPicture(ERROR_TYPES.venueProfileImageUpdateFailed, (eventId) => async (dispatch) => {
    const value = await addressOf(image);
    if (value === undefined) return;
    const picture = { key: 'thumbnailUrl', value, visibility: FIELD_VISIBILITY.public };
    await dispatch(changeNetworkingProfile(eventId, [picture]));
    await dispatch(getVenueUserProfileDetails(eventId)); // it holds the shown one
  });
