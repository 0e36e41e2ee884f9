import { useEffect } from 'react';
import { clearEventData } from '@/events/actions';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

/** Leads out of an event that its organiser has taken back, and away from its door. */
export function UnpublishedEventHandler() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const isPublished = useStoreSelector((state) => state.eventData.isEventPublished);

  useEffect(() => {
    if (isPublished) return;
    // What is open outside the event belonged to it, too.
    navigation.navigate(STACKS_NAMES.events, {
      state: {
        routes: [{ name: EVENTS_STACK_SCREENS_NAMES.MY_EVENTS, params: { refresh: true } }],
      },
    });
    showToast(errors.eventIsUnpublished);
    dispatch(clearEventData());
  }, [isPublished, navigation, dispatch]);

  return null;
}
