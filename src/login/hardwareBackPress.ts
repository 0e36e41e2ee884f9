import { leaveToPreviousStack } from '@/foundation/navigation/previousStack';
import type { RootNavigation, Route } from '@/foundation/navigation/types';
import { getStore } from '@/foundation/store/storeHandle';
import { login } from '@/foundation/texts';
import { isSignedInSelector } from '@/login/selectors';
import { hardwareBack } from '@/platform/hardwareBack';

/** On the login page: out of the app, or back to where somebody who is signed in came from. */
export function hardwareBackPress(navigation: RootNavigation, route: Route) {
  const state = getStore()?.getState();
  const { isFromAddEG, isFromList } = (route.name === 'AppLevelLogin' && route.params) || {};
  const canReturn = isFromAddEG && !isFromList;
  if (canReturn && state && isSignedInSelector(state)) leaveToPreviousStack(navigation);
  else hardwareBack.askToLeave(login.exit);
}
