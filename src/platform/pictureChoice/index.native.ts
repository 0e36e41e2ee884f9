/*
 * Lets the person take or pick a picture and gives back a square JPEG of the asked size. Only the
 * camera needs a permission, and an answer other than 'granted' is returned as it is in place of a
 * picture. What the system view gives then goes through `cutSquare`. A failed permission check or
 * a picture that can't be worked on makes the promise fail.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  getCameraPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { Platform } from 'react-native';
import { device } from '@/platform/device';
import { askPermission } from '@/platform/permission';
import { openSystemView } from '@/platform/systemView';
import type { ChoosePicture } from './types';

const SQUARE: ImagePickerOptions = { mediaTypes: 'images', allowsEditing: true, aspect: [1, 1] };

/** Makes the picture as small as asked, and cuts what the phone's own editor left over. */
async function cutSquare({ uri, width, height }: ImagePickerAsset, size: number) {
  // The square is cut from the middle: 400 by 300 gives a side of 300 from x 50 and y 0. A picture
  // that is square already loses nothing.
  const side = Math.min(width, height);
  const work = ImageManipulator.manipulate(uri)
    .crop({ originX: (width - side) / 2, originY: (height - side) / 2, width: side, height: side })
    .resize({ width: size, height: size });
  const picture = await work.renderAsync();
  const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  // Both hold native memory that the garbage collector may free late. They are let go only after
  // saving, which still needs the picture.
  work.release();
  picture.release();
  return saved.uri;
}

/** The system's own library view needs no permission: the app gets only what is chosen there. */
export const choosePicture: ChoosePicture = async (source, size) => {
  const isCamera = source === 'camera';
  if (isCamera) {
    if (Platform.OS === 'ios' && device.isEmulator) return 'unavailable'; // opening it would end the app
    const permission = await askPermission(
      getCameraPermissionsAsync,
      requestCameraPermissionsAsync,
    );
    if (permission !== 'granted') return permission;
  }
  const { assets } = await openSystemView(() =>
    isCamera
      ? launchCameraAsync({ ...SQUARE, cameraType: CameraType.front })
      : launchImageLibraryAsync(SQUARE),
  );
  // There are no assets when the person leaves the view without a choice.
  if (!assets) return 'cancelled';
  const [asset] = assets;
  // The ending is replaced below to fit what was saved: "photo.heic" becomes "photo.jpg", and a
  // name without one gets ".jpg" added.
  const name = isCamera ? `profile-${Date.now()}` : (asset.fileName ?? `image_${Date.now()}`);
  return {
    uri: await cutSquare(asset, size),
    fileName: name.replace(/(\.\w+)?$/, '.jpg'),
    type: 'image/jpeg',
  };
};
