import { useEffect } from 'react';
import { MEETING_NOTIFICATION_TYPE, PUSH_TYPE } from '@/foundation/constants';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import { useEventId } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import {
  SELECTED_EVENT_STACK_SCREENS_NAMES,
  STACKS_NAMES,
} from '@/foundation/navigation/routeNames';
import type { EventRoutes, ScreenIn } from '@/foundation/navigation/routes';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

type Target = ScreenIn<EventRoutes>;

const { EVENT_UPDATES, INBOX, MY_SCHEDULE, SINGLE_MEETING } = SELECTED_EVENT_STACK_SCREENS_NAMES;

function meetingTarget({ meetingId, meetingNotificationType }: DeepLinkRecord): Target | undefined {
  if (!meetingId || !meetingNotificationType) return undefined;
  switch (meetingNotificationType) {
    case MEETING_NOTIFICATION_TYPE.CREATED:
      return {
        screen: SINGLE_MEETING,
        params: { meetingId, type: 'push', page_type: 'From_Push_Notification' },
      };
    case MEETING_NOTIFICATION_TYPE.CONFIRMED:
      return { screen: MY_SCHEDULE };
    default:
      return { screen: MY_SCHEDULE, params: { deletedMeetingId: meetingId } };
  }
}

/** The screen of the open event that a tapped push is about, if it has one. */
export function notificationTarget(record: DeepLinkRecord): Target | undefined {
  switch (record.type) {
    case PUSH_TYPE.personal:
      return { screen: INBOX };
    case PUSH_TYPE.organizer_push:
      return { screen: EVENT_UPDATES };
    case PUSH_TYPE.meeting:
      return meetingTarget(record);
    default:
      return undefined;
  }
}

/** Opens the screen of a push whose event had to be entered first. That screen clears the record. */
export function useNavigationOnNotification() {
  const navigation = useAppNavigation();
  const record = useStoreSelector(getDeepLinkData);
  const eventId = useEventId();

  useEffect(() => {
    if (!record || !eventId || Number.parseInt(String(record.eventId), 10) !== eventId) return;
    const target = notificationTarget(record);
    if (target) navigation.navigate(STACKS_NAMES.selectedEvent, target);
  }, [navigation, record, eventId]);
}
