import { LOGIN_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getStore } from '@/foundation/store/storeHandle';

/** Leads to the login page and leaves later pages of the sign-in. */
export const goToLogin = (
  navigation: RootNavigation,
  { isFromAddEG = false, isFromList = false } = {},
) =>
  navigation.navigate(STACKS_NAMES.login, {
    screen: LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL,
    params: { isFromAddEG, isFromList },
    pop: true,
  });

/** Whoever is on their way in, waiting for a mail say, stays where they were. */
export function leadToLogin(navigation: RootNavigation) {
  const { currentDrawerRouteName } = getStore()?.getState().appLoading ?? {};
  if (currentDrawerRouteName !== STACKS_NAMES.login) goToLogin(navigation);
}

/** From a later page of the sign-in. Somebody who is adding an address can still give that up. */
export const backToLogin = (navigation: RootNavigation) =>
  navigation.navigate(STACKS_NAMES.login, {
    screen: LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL,
    pop: true,
    merge: true,
  });
