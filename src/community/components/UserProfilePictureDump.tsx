/*
 * Shows the signed-in person's picture as a button, which opens a menu for taking, choosing or
 * removing one. A chosen source goes to `take`, which gets a file from `choosePicture` and saves
 * it with the parent's handler, while `showWhile` already draws the new picture. The pending
 * picture hides `userProfileImage` until the save ends; after that the parent's prop counts again.
 * Errors from choosing or saving go to `onError`, and a source that is blocked or unavailable is
 * explained in an alert.
 */
import { useState } from 'react';
import { Alert, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PictureMenu } from '@/community/components/PictureMenu';
import { getShownPerson } from '@/community/selectors';
import { Avatar } from '@/components/avatars/Avatar';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { PROFILE_IMAGE_SIZE } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { useEventId } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { PhotosPermissions } from '@/foundation/texts';
import { spoken } from '@/foundation/texts/spoken';
import { PRESSED_OPACITY, WHITE } from '@/foundation/theme/colors';
import { BUTTON_TOUCH_AREA_CURRENT, ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { openAppSettings } from '@/platform/appSettings';
import type { UploadedFile } from '@/platform/filePart/types';
import { PermissionFailure } from '@/platform/permission';
import { choosePicture } from '@/platform/pictureChoice';
import type { NoPicture, PictureSource } from '@/platform/pictureChoice/types';

const errorTypes: Record<PictureSource, string> = {
  camera: ERROR_TYPES.uploadFromCamera,
  library: ERROR_TYPES.uploadFromGallery,
};

/** Who has said no themselves, just now, needs no word. */
function explain(reason: NoPicture) {
  // Only `blocked` offers the way to the settings. Reasons with no branch here, such as `denied`
  // and `cancelled`, pass through without an alert.
  const texts = PhotosPermissions;
  if (reason === 'unavailable') {
    const ok = { text: texts.okButton };
    Alert.alert(texts.permissionUnavailableTitle, texts.permissionUnavailableMessage, [ok]);
  }
  if (reason === 'blocked') {
    Alert.alert(texts.permissionRequiredTitle, texts.permissionRequiredMessage, [
      { text: texts.cancelButton, style: 'cancel' },
      { text: texts.openSettingsButton, onPress: openAppSettings },
    ]);
  }
}

type Props = {
  size?: number;
  userProfileImage?: string;
  isSavingImage?: boolean;
  /** Ends when the picture is saved, or the person knows that it isn't. */
  saveUserProfileImage: (image: UploadedFile) => unknown;
  /** Left out where a picture can only be added. */
  removeProfileImage?: () => unknown;
  showEditIcon?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The signed-in person's picture. A press changes it. */
export function UserProfilePictureDump({
  size = 120,
  userProfileImage,
  isSavingImage = false,
  saveUserProfileImage,
  removeProfileImage,
  showEditIcon = false,
  style,
}: Props) {
  // Without an event the picture is shown but can't be pressed.
  const hasEvent = Boolean(useEventId());
  const { firstName, lastName } = useStoreSelector(getShownPerson);
  const [isOpen, setIsOpen] = useState(false);
  /** What the picture is about to be. */
  const [pending, setPending] = useState<{ uri?: string }>();
  // A pending `{}` is not the same as nothing pending: it has no `uri`, so during a removal the
  // avatar gets no picture, although `userProfileImage` may still hold the old one. Falling back
  // on a missing `uri` would bring the old picture back.
  const image = pending ? pending.uri : userProfileImage;
  // Half the size as radius gives a circle: 60 for the default of 120.
  const circle = { width: size, height: size, borderRadius: size / 2 };

  // Draws `next` until `save` settles, and closes the menu then, after a failure too. If the
  // parent's prop hasn't changed by that time, the old picture is back, as it should be after a
  // failed save. Errors still reach the caller.
  async function showWhile(next: { uri?: string }, save: () => unknown) {
    setPending(next);
    try {
      await save();
    } finally {
      // Compared by identity: if A is still being saved when B is chosen, the end of A finds B
      // pending and leaves it there. Each call therefore needs an object of its own.
      setPending((last) => (last === next ? undefined : last)); // another choice may have followed
      setIsOpen(false);
    }
  }

  function remove() {
    // A removal closes the menu at once, whereas after a choice it stays until the save has ended.
    setIsOpen(false);
    return showWhile({}, () => removeProfileImage?.());
  }

  async function take(source: PictureSource) {
    try {
      const picked = await choosePicture(source, PROFILE_IMAGE_SIZE);
      // A string is the reason why there is no picture. The menu then stays open, so that the
      // person can try the other source.
      if (typeof picked === 'string') explain(picked);
      else await showWhile(picked, () => saveUserProfileImage(picked));
    } catch (error) {
      // Other errors are named after their source, so one from the library becomes
      // `uploadFromGallery`. A save that reports its own failure must not throw as well, or the
      // person would hear of it twice.
      const isUnasked = error instanceof PermissionFailure;
      const errorType = isUnasked ? ERROR_TYPES.photosPermissionRequestFailed : errorTypes[source];
      onError({ error, errorType });
    }
  }

  return (
    <>
      <PressArea
        aria-label={spoken.profilePicture}
        aria-busy={isSavingImage}
        disabled={isSavingImage || !hasEvent}
        hitSlop={BUTTON_TOUCH_AREA_CURRENT}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [circle, pressed && { opacity: PRESSED_OPACITY }, style]}
      >
        <Avatar
          imageUrl={image}
          firstName={firstName}
          lastName={lastName}
          isSaving={isSavingImage}
          size={size}
        />
        {showEditIcon ? <EditBadge hasPicture={Boolean(userProfileImage)} /> : null}
      </PressArea>
      <PictureMenu
        isOpen={isOpen}
        close={() => setIsOpen(false)}
        take={take}
        remove={userProfileImage && removeProfileImage ? remove : undefined}
      />
    </>
  );
}

/**
 * Goes by the saved picture and not the pending one, so the icon changes from adding to editing
 * only when the parent has the new picture.
 */
function EditBadge({ hasPicture }: { hasPicture: boolean }) {
  const { mainColor, buttonTextColor } = useTheme().colors;
  return (
    <View style={[styles.badge, { backgroundColor: mainColor }]}>
      <CustomIcon
        name={hasPicture ? 'edit-line-vesk' : 'add-fill-vesk'}
        size={ICON_SMALL_SIZE_CURRENT}
        color={buttonTextColor}
      />
    </View>
  );
}

/**
 * The badge lies over the lower right corner of the picture. Its radius is half of 32, which makes
 * it round, and the border is part of the 32.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 2,
    borderColor: WHITE,
    borderRadius: 16,
  },
});
