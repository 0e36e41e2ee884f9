import { LOGIN_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';

export const goToLogin = (navigation: RootNavigation) =>
  navigation.navigate(STACKS_NAMES.login, { screen: LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL });
