import type { UploadedFile } from '@/platform/filePart/types';

export type PictureSource = 'camera' | 'library';

/**
 * 'denied': the camera, just now. 'blocked': only `openAppSettings` leads to a yes.
 * 'unavailable': the device has no camera.
 */
export type NoPicture = 'cancelled' | 'denied' | 'blocked' | 'unavailable';

/**
 * Lets the person take or choose one picture, and cut it to a square. Gives it as a JPEG of `size`
 * by `size` pixels. Fails when the file is no picture.
 */
export type ChoosePicture = (
  source: PictureSource,
  size: number,
) => Promise<UploadedFile | NoPicture>;
