import {
  associateUserWithEventGroup,
  createUserProfile,
} from '@/events/services/associateUserWithEventGroup';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { openMyEvents } from '@/foundation/navigation/openMyEvents';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { runAction } from '@/foundation/store/waitFor';
import { loginTrackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

export type Asked = { navigation: RootNavigation; isSilentSignIn: boolean };

const { ORGANIZER_EVENTS, EDIT_PROFILE } = EVENTS_STACK_SCREENS_NAMES;

const trackLogin = () => trackEvent(loginTrackingActions.loginSuccess, trackingTypes.loginFlow);

/** Leads to the events of which a person can choose. */
export function showEventList({ navigation, isSilentSignIn }: Asked) {
  if (!isSilentSignIn) trackLogin();
  if (WhiteLabelConfig.isWL) navigation.navigate(STACKS_NAMES.events, { screen: ORGANIZER_EVENTS });
  else openMyEvents(navigation);
}

/** The same in an organiser's app, whose group the person joins. Newcomers see their profile first. */
export function* joinAndShowEventList(
  asked: Asked,
  eventGroupId: number | string,
  submitCallback?: () => void,
) {
  const { profile, isNewUser } = yield* associateUserWithEventGroup(eventGroupId);
  if (!isNewUser) {
    showEventList(asked);
    return;
  }
  yield* runAction(createUserProfile(profile));
  trackLogin();
  const redirectTo = { navigator: STACKS_NAMES.events, screen: ORGANIZER_EVENTS };
  asked.navigation.navigate(STACKS_NAMES.events, {
    screen: EDIT_PROFILE,
    params: { redirectTo, submitCallback },
  });
}
