import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { isDeadEnd } from '@/foundation/navigation/goBack';
import { leaveToPreviousStack } from '@/foundation/navigation/previousStack';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation, Route } from '@/foundation/navigation/types';
import { getStore } from '@/foundation/store/storeHandle';
import { login } from '@/foundation/texts';
import { isSignedInSelector } from '@/login/selectors';
import { hardwareBack } from '@/platform/hardwareBack';

/** On the login page: out of the app, or back to where somebody who is signed in came from. */
export function hardwareBackPress(navigation: RootNavigation, route: Route) {
  const state = getStore()?.getState();
  const isGuest = route.name === 'AppLevelLogin' && route.params?.isFromAddEG;
  // From the organiser's list Back leads here: the two would go on for ever.
  const isFromList = WhiteLabelConfig.isWL && isDeadEnd(STACKS_NAMES.selectedEvent);
  if (isGuest && !isFromList && state && isSignedInSelector(state))
    leaveToPreviousStack(navigation);
  else hardwareBack.askToLeave(login.exit);
}
