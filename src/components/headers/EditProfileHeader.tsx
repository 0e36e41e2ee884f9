import { StyleSheet } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { BackButton } from '@/components/headers/BackButton';
import { followRedirect } from '@/foundation/navigation/followRedirect';
import type { RootNavigation, Route } from '@/foundation/navigation/types';
import { editProfile } from '@/foundation/texts';
import { T80 } from '@/foundation/theme/textStyles';
import type { ThemeColors } from '@/foundation/theme/types';

type RightProps = {
  keyboardOpened: boolean;
  hasErrors: boolean;
  submit: () => void;
  isLoading: boolean;
  wheelSpinner?: boolean;
  colors: ThemeColors;
};

/** "Save" while the keyboard covers the one at the end of the form. */
export const HeaderRight = ({
  keyboardOpened,
  hasErrors,
  submit,
  isLoading,
  wheelSpinner = true,
  colors,
}: RightProps) =>
  keyboardOpened ? (
    <VeskPrimaryButton
      text={editProfile.save}
      onPress={submit}
      disabled={hasErrors}
      isLoading={isLoading}
      wheelSpinner={wheelSpinner}
      backgroundColor={colors.mainColor}
      borderColor={colors.mainColor}
      buttonTextColor={colors.buttonTextColor}
      style={styles.save}
      textStyle={T80}
    />
  ) : null;

type LeftProps = {
  isNewUser?: boolean;
  isProfileSubmitted?: boolean;
  route: Route<'EditProfile'>;
  navigation?: RootNavigation;
};

/** The way out of a profile editor. New users have none until their profile is saved. */
export function HeaderLeft({ isNewUser, isProfileSubmitted, route, navigation }: LeftProps) {
  if (isNewUser && !isProfileSubmitted) return null;
  const { redirectBack, redirectTo } = route.params ?? {};
  return (
    <BackButton
      name={redirectBack ? 'close-line-vesk' : 'arrow-left-line-vesk'}
      onPress={() => navigation && followRedirect(navigation, redirectBack ?? redirectTo)}
    />
  );
}

const styles = StyleSheet.create({ save: { height: 24, width: 65, paddingHorizontal: 12 } });
