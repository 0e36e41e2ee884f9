import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { clearEventData } from '@/events/actions';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getStore } from '@/foundation/store/storeHandle';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

/** Leads out of an event that its organiser has taken back. */
export function UnpublishedEventHandler() {
  const dispatch = useDispatch();
  const navigation = useNavigation<RootNavigation>();
  const isPublished = useStoreSelector((state) => state.eventData.isEventPublished);

  useEffect(() => {
    if (isPublished) return;
    const screen = EVENTS_STACK_SCREENS_NAMES.MY_EVENTS;
    if (getStore()?.getState().appLoading.currentRoute !== screen) {
      navigation.navigate(STACKS_NAMES.events, { screen, params: { refresh: true } });
    }
    showToast(errors.eventIsUnpublished);
    dispatch(clearEventData());
  }, [isPublished, navigation, dispatch]);

  return null;
}
