import { StyleSheet, View } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { PlainScreen } from '@/components/screen/PlainScreen';
import { followRedirect } from '@/foundation/navigation/followRedirect';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { editProfile } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** The person's profile, which they see before their first visit to an event. */
export function EditProfileManager({ navigation, route }: OfRoute<'EditProfile'>) {
  const { colors } = useTheme();
  const { firstName, lastName } = useStoreSelector((state) => state.userProfile);

  function goOn() {
    followRedirect(navigation, route.params?.redirectTo);
    route.params?.submitCallback?.();
  }

  return (
    <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
      <PlainScreen title={`${firstName} ${lastName}`.trim() || editProfile.editProfile} />
      <VeskPrimaryButton
        text={editProfile.save}
        backgroundColor={colors.mainColor}
        borderColor={colors.mainColor}
        buttonTextColor={colors.buttonTextColor}
        style={styles.save}
        onPress={goOn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  save: { margin: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
