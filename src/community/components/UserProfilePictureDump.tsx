import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Picture } from '@/components/pictures/Picture';
import { sideMenu } from '@/foundation/texts';
import { DEFAULT_AVATAR_COLOR, WHITE } from '@/foundation/theme/colors';
import type { UploadedFile } from '@/platform/filePart/types';

type Props = {
  size?: number;
  userProfileImage?: string;
  isSavingImage?: boolean;
  /** Takes a picture that the person picked. */
  saveUserProfileImage?: (picked: { image: UploadedFile }) => unknown;
};

/** The signed-in person's picture. It can't be changed here yet. */
export function UserProfilePictureDump({
  size = 120,
  userProfileImage,
  isSavingImage = false,
}: Props) {
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View role="img" aria-label={sideMenu.myProfile} style={[styles.picture, circle]}>
      {userProfileImage ? (
        <Picture source={userProfileImage} style={circle} />
      ) : (
        <CustomIcon name="user-line-vesk" size={size / 2} color={WHITE} />
      )}
      {isSavingImage ? (
        <View style={[styles.saving, circle]}>
          <Spinner white />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: DEFAULT_AVATAR_COLOR,
  },
  saving: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
