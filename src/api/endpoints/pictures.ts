import { filledText, read, withStatus } from '@/api/answers';
import { instance, nonAuthenticatedInstance } from '@/api/clients';
import { callWithRefreshTokenWrapper } from '@/api/requests';
import * as v from '@/api/valibot';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { SAVE_USER_PROFILE_FAILED } from '@/foundation/store/actionTypes';
import { errors } from '@/foundation/texts';
import { filePart } from '@/platform/filePart';
import type { UploadedFile } from '@/platform/filePart/types';

/** The phone, or the browser, adds where each part ends. */
const headers = { 'Content-Type': 'multipart/form-data' };

/** Puts a picture on the account. Gives its address, where the server names it. */
export async function uploadProfileImage({ uri }: UploadedFile): Promise<string | null> {
  const form = new FormData();
  const picture = { uri, fileName: 'profileImage.jpg', type: 'image/jpeg' };
  form.append('data', await filePart(picture));
  const send = () =>
    instance.post('/api/v2/userProfile/uploadPhoto', form, {
      headers,
      validateStatus: (status) => status !== 401, // only then is it sent again
    });
  const answer = withStatus(201, await callWithRefreshTokenWrapper(send, { once: true }));
  return answer.headers.location ?? null;
}

const HostedPicture = v.object({ secure_url: filledText });

/** Puts a picture on the image host. Gives its address, or nothing after telling the person why. */
export async function uploadToCloudinary(picture: UploadedFile) {
  const { host, cloudName, uploadPreset } = AppConfig.cloudinary;
  try {
    const form = new FormData();
    form.append('file', await filePart(picture));
    form.append('upload_preset', uploadPreset);
    form.append('cloud_name', cloudName);
    const url = `${host}/v1_1/${cloudName}/image/upload`;
    const answer = await nonAuthenticatedInstance.post(url, form, { headers });
    return read(HostedPicture, answer).secure_url;
  } catch (cause) {
    onError({
      // Another host's refusal says nothing of the event or the login, and a lost call is told too.
      error: new Error(errors.uploadToCloudinaryFailed, { cause }),
      errorType: ERROR_TYPES.uploadToCloudinaryFailed,
      actionType: SAVE_USER_PROFILE_FAILED,
      msg: errors.uploadToCloudinaryFailed,
    });
  }
}
