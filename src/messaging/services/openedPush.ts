import { goToMyEvents } from '@/events/actions';
import { MEETING_NOTIFICATION_TYPE, PUSH_TYPE } from '@/foundation/constants';
import { sendDeepLinkData } from '@/foundation/deepLink/actions';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import {
  SELECTED_EVENT_STACK_SCREENS_NAMES,
  STACKS_NAMES,
} from '@/foundation/navigation/routeNames';
import type { EventRoutes, ScreenIn } from '@/foundation/navigation/routes';
import type { RootNavigation } from '@/foundation/navigation/types';
import { closePopup } from '@/foundation/popup/actions';
import type { AsyncAction } from '@/foundation/store/types';
import { trackingActions } from '@/foundation/tracking/tables';
import { canOpenChat, openChatFromPush } from '@/messaging/services/chatManager';
import { chatOptions } from '@/messaging/services/openChat';
import { type ReadPush, readPush } from '@/messaging/services/readPush';
import type { PushData } from '@/platform/push/types';

// Where a tapped push leads

type Target = ScreenIn<EventRoutes>;
type Content = Omit<ReadPush, 'eventGroupId' | 'eventId'>;

const { EVENT_UPDATES, INBOX, MY_SCHEDULE, SINGLE_MEETING } = SELECTED_EVENT_STACK_SCREENS_NAMES;

function meetingTarget({ meetingId, meetingNotificationType }: Content): Target | undefined {
  if (!meetingId || !meetingNotificationType) return undefined;
  switch (meetingNotificationType) {
    case MEETING_NOTIFICATION_TYPE.CREATED:
      return {
        screen: SINGLE_MEETING,
        params: { meetingId, type: 'push', page_type: trackingActions.fromPushNotification },
      };
    case MEETING_NOTIFICATION_TYPE.CONFIRMED:
      return { screen: MY_SCHEDULE };
    default:
      return { screen: MY_SCHEDULE, params: { deletedMeetingId: meetingId } };
  }
}

/** The screen of the open event that a push is about, if it has one. */
function targetOf(push: Content): Target | undefined {
  switch (push.type) {
    case PUSH_TYPE.personal:
      return { screen: INBOX };
    case PUSH_TYPE.organizer_push:
      return { screen: EVENT_UPDATES };
    case PUSH_TYPE.meeting:
      return meetingTarget(push);
    default:
      return undefined;
  }
}

const handleChatNotificationOpened =
  (channelId: string): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const state = getState();
    const { id: eventIdInt, supportEmail: emailAddress } = getEvent(state);
    const { id: userId } = state.userProfile.person;
    if (!userId) return;
    if (!(await canOpenChat({ eventIdInt, userId, emailAddress }))) return;
    openChatFromPush({ ...chatOptions(state), channelId });
  };

/** Opens what a push is about in the open event. Gives whether there is anything to open. */
export const navigateToEventScreen =
  (push: Content, navigation: RootNavigation): AsyncAction<boolean> =>
  (dispatch) => {
    const target = targetOf(push);
    if (target) navigation.navigate(STACKS_NAMES.selectedEvent, target);
    else if (push.type === PUSH_TYPE.chat && push.channelId)
      dispatch(handleChatNotificationOpened(push.channelId));
    else return false;
    dispatch(closePopup()); // it would lie over what opens
    return true;
  };

/** Enters the event of a push, whose screen opens once it is there. */
const switchToNotificationEvent =
  (push: ReadPush, navigation: RootNavigation): AsyncAction =>
  (dispatch) => {
    dispatch(sendDeepLinkData(push));
    dispatch(goToMyEvents(navigation));
  };

/**
 * Somebody pressed the notification of a push. What doesn't say where it belongs belongs here, or
 * nowhere. Only the chat may know a message whose event can't be entered.
 */
export const handleNotificationOpened =
  (payload: PushData, navigation: RootNavigation): AsyncAction =>
  (dispatch, getState) => {
    const push = readPush(payload);
    const { type, eventId, eventGroupId } = push;
    const isHere = !eventId || eventId === eventIdSelector(getState());
    if (!isHere && eventGroupId) dispatch(switchToNotificationEvent(push, navigation));
    else if (isHere || type === PUSH_TYPE.chat) dispatch(navigateToEventScreen(push, navigation));
  };
