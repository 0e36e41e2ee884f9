import { StyleSheet, View } from 'react-native';
import { setImageShown } from '@/community/actions';
import { UserProfilePictureDump } from '@/community/components/UserProfilePictureDump';
import { useUpdateProfilePictureMutation } from '@/community/services/profileService';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Text } from '@/components/text/Text';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { community } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import type { UploadedFile } from '@/platform/filePart/types';

/** Says what a picture is good for, and takes one. Closes with either answer. */
export function PromoteUploadImage() {
  const dispatch = useStoreDispatch();
  const { mainTextColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  const [updatePicture, { isLoading }] = useUpdateProfilePictureMutation();

  function save({ image }: { image: UploadedFile }) {
    updatePicture({ eventId, image });
    dispatch(setImageShown(eventId));
  }

  return (
    <View style={styles.content}>
      <Text style={[T71, styles.text, { color: mainTextColor }]}>{community.didYouKnow}</Text>
      <UserProfilePictureDump size={100} isSavingImage={isLoading} saveUserProfileImage={save} />
      <VeskPrimaryButton
        text={community.skip}
        backgroundColor="transparent"
        borderColor={mainTextColor}
        buttonTextColor={mainTextColor}
        pressedDarken
        disabled={isLoading}
        onPress={() => dispatch(setImageShown(eventId))}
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
