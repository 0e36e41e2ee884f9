import { useEffect } from 'react';
import { PUSH_TYPE } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { getDeepLinkData, hasWebDeepLinkSelector } from '@/foundation/deepLink/selectors';
import { useEventId } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { navigateToEventScreen } from '@/messaging/services/openedPush';

/** Opens the screen of a push whose event had to be entered first. That screen clears the record. */
export function useNavigationOnNotification() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const record = useStoreSelector(getDeepLinkData);
  const isWebLink = useStoreSelector(hasWebDeepLinkSelector);
  const eventId = useEventId();

  useEffect(() => {
    if (!record || isWebLink || !eventId || record.eventId !== eventId) return;
    const hasOpened = dispatch(navigateToEventScreen(record, navigation));
    // It would lead back here later. The chat knows nothing of it.
    if (!hasOpened || record.type === PUSH_TYPE.chat) dispatch(clearDeepLinkData());
  }, [dispatch, navigation, record, isWebLink, eventId]);
}
