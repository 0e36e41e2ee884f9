/*
 * Shows a text in favour of having a picture, the button that takes one, and a button to skip. It
 * keeps no state and leaves saving and skipping to the parent. `isSaving` marks the picture as
 * being saved and also disables the skip button, so that nobody leaves in the middle of a save.
 */
import { StyleSheet, View } from 'react-native';
import { UserProfilePictureDump } from '@/community/components/UserProfilePictureDump';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Text } from '@/components/text/Text';
import { community } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import type { UploadedFile } from '@/platform/filePart/types';

type Props = {
  isSaving: boolean;
  /**
   * Handed on unchanged as `saveUserProfileImage`. No handler for removal goes with it, so the
   * menu of the picture has no row for that here.
   */
  save: (picked: { image: UploadedFile }) => void;
  skip: () => void;
};

/** Says what a picture is good for, and takes one. */
export function PicturePromotion({ isSaving, save, skip }: Props) {
  const { mainTextColor } = useTheme().colors;
  return (
    <View style={styles.content}>
      <Text style={[T71, styles.text, { color: mainTextColor }]}>{community.didYouKnow}</Text>
      <UserProfilePictureDump size={100} isSavingImage={isSaving} saveUserProfileImage={save} />
      <VeskPrimaryButton
        text={community.skip}
        backgroundColor="transparent"
        borderColor={mainTextColor}
        buttonTextColor={mainTextColor}
        pressedDarken
        disabled={isSaving}
        onPress={skip}
        style={styles.skip}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 24, paddingTop: 8 },
  text: { textAlign: 'center' },
  skip: { alignSelf: 'stretch' },
});
