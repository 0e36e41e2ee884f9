import type { RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { PlainScreen } from '@/components/screen/PlainScreen';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { editProfile } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Params = {
  /** Where the person goes from here. */
  redirectTo?: { navigator?: string; screen?: string };
  submitCallback?: () => void;
};

const OWN_PROFILE = {
  navigator: STACKS_NAMES.events,
  screen: EVENTS_STACK_SCREENS_NAMES.USER_PROFILE,
};

/** The person's profile, which they see before their first visit to an event. */
export function EditProfileManager({
  navigation,
  route,
}: OfScreen & { route: RouteProp<{ EditProfile?: Params }> }) {
  const { colors } = useTheme();
  const { firstName, lastName } = useStoreSelector((state) => state.userProfile);

  function goOn() {
    const { redirectTo = OWN_PROFILE, submitCallback } = route.params ?? {};
    const { navigator, screen } = redirectTo;
    if (navigator) navigation.navigate(navigator, screen ? { screen } : undefined);
    else if (screen) navigation.navigate(screen);
    submitCallback?.();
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
