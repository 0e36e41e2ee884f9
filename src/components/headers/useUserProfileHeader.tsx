import { type ComponentProps, useLayoutEffect } from 'react';
import { HeaderLeft, HeaderRight } from '@/components/headers/EditProfileHeader';
import { useLatest } from '@/foundation/hooks/useLatest';
import type { OfScreen } from '@/foundation/navigation/types';
import { useTheme } from '@/foundation/theme/useTheme';

type Form = Omit<ComponentProps<typeof HeaderRight>, 'colors'> &
  ComponentProps<typeof HeaderLeft> &
  OfScreen;

/** Gives a profile editor its way out on the left and its "Save" on the right. */
export function useUserProfileHeader({
  navigation,
  hasErrors,
  keyboardOpened,
  submit,
  isLoading,
  isNewUser,
  isProfileSubmitted,
  route,
  wheelSpinner,
}: Form) {
  const { colors } = useTheme();
  const latestSubmit = useLatest(submit);

  useLayoutEffect(() => {
    const left = { isNewUser, isProfileSubmitted, route, navigation };
    const right = { keyboardOpened, hasErrors, isLoading, wheelSpinner, colors };
    navigation.setOptions({
      headerLeft: () => <HeaderLeft {...left} />,
      headerRight: () => <HeaderRight {...right} submit={() => latestSubmit.current()} />,
    });
  }, [
    navigation,
    hasErrors,
    keyboardOpened,
    latestSubmit,
    isLoading,
    isNewUser,
    isProfileSubmitted,
    route,
    wheelSpinner,
    colors,
  ]);
}
