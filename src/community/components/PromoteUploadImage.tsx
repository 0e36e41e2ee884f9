/*
 * Asks the signed-in person for a picture, with the picture's state and its handlers taken from
 * `useOwnPicture` and not from props. Skipping dispatches a thunk that reads the current event
 * from the store and marks the request as shown for that event. The skip button follows the same
 * saving flag as the picture, so it can't be pressed during a save.
 */
import { StyleSheet, View } from 'react-native';
import { setImageShown } from '@/community/actions';
import { UserProfilePictureDump } from '@/community/components/UserProfilePictureDump';
import { useOwnPicture } from '@/community/components/useOwnPicture';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Text } from '@/components/text/Text';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { community } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** The event's community asks for a picture once. */
export const skipPicture = (): AsyncAction => (dispatch, getState) =>
  dispatch(setImageShown(eventIdSelector(getState())));

/** Says what a picture is good for, and takes one. Lives in popups, which are drawn outside screens. */
export function PromoteUploadImage() {
  const dispatch = useStoreDispatch();
  const { mainTextColor } = useTheme().colors;
  // Takes the handler for removal out before the rest is spread into the picture button. With it,
  // the menu would offer to remove a picture in a place that asks for one.
  const { removeProfileImage: _, ...picture } = useOwnPicture();
  return (
    <View style={styles.content}>
      <Text style={[T71, styles.text, { color: mainTextColor }]}>{community.didYouKnow}</Text>
      <UserProfilePictureDump size={100} {...picture} />
      <VeskPrimaryButton
        text={community.skip}
        backgroundColor="transparent"
        borderColor={mainTextColor}
        buttonTextColor={mainTextColor}
        pressedDarken
        disabled={picture.isSavingImage}
        onPress={() => dispatch(skipPicture())}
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
