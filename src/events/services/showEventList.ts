import {
  associateUserWithEventGroup,
  createUserProfile,
} from '@/events/services/associateUserWithEventGroup';
import { openMyEvents } from '@/events/services/openMyEvents';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { runAction } from '@/foundation/store/waitFor';
import { loginTrackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

export type Asked = { navigation: RootNavigation; isSilentSignIn: boolean };

const { ORGANIZER_EVENTS, EDIT_PROFILE } = EVENTS_STACK_SCREENS_NAMES;

/**
 * Leads to the events of which a person can choose. In an organiser's own app they join its group, and
 * whoever is new to it sees their profile first, and then what there is to explain.
 */
export function* showEventList({ navigation, isSilentSignIn }: Asked, explain?: () => void) {
  const { WLConfigId } = WhiteLabelConfig;
  const member = WLConfigId ? yield* associateUserWithEventGroup(WLConfigId) : undefined;
  if (member?.isNewUser) yield* runAction(createUserProfile(member.profile));
  if (member?.isNewUser || !isSilentSignIn) {
    trackEvent(loginTrackingActions.loginSuccess, trackingTypes.loginFlow);
  }
  if (!member) return openMyEvents(navigation);
  const redirectTo = { navigator: STACKS_NAMES.events, screen: ORGANIZER_EVENTS };
  navigation.navigate(
    STACKS_NAMES.events,
    member.isNewUser
      ? { screen: EDIT_PROFILE, params: { redirectTo, submitCallback: explain } }
      : { screen: ORGANIZER_EVENTS },
  );
}
