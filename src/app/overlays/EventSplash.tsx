import { useCallback, useEffect, useRef, useState } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { isVideoPlaying } from '@/agenda/selectors';
import { Picture } from '@/components/pictures/Picture';
import { hideEventSplash, showEventSplash } from '@/events/actions';
import { getEvent } from '@/foundation/event/selectors';
import { usePrevious } from '@/foundation/hooks/usePrevious';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import { eventSplashSelector } from '@/foundation/navigation/appLoadingSlice';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import { isPopupVisibleSelector } from '@/foundation/popup/selectors';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Seconds. */
const USUAL_INTERVAL = 120;
/** Milliseconds. */
const USUAL_DURATION = 3000;
const AFTER_FAILURE = 1000;

/** On a page above the event's tabs, or in a dialog, somebody reads, writes or watches. */
const isBusySelector = (state: RootState) => {
  const { currentRoute } = state.appLoading; // none while the event opens
  const isAboveTabs = Boolean(currentRoute) && currentRoute !== STACKS_NAMES.bottomTabs;
  return isAboveTabs || isPopupVisibleSelector(state);
};

/** The open event's picture, over its tabs, from time to time while nobody is busy. */
export function EventSplash() {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const { showSplash, splashSource, focusedEventId, ...splash } =
    useStoreSelector(eventSplashSelector);
  const isBusy = useStoreSelector(isBusySelector);
  const hasVideo = useStoreSelector(isVideoPlaying);
  const isBlocked = splash.isSplashBlocked || hasVideo;
  const wasBlocked = usePrevious(isBlocked);
  const [hasFailed, setHasFailed] = useState(false);
  const isDue = useRef(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hideAfter = useCallback(
    (delay: number) => {
      clearTimeout(hiding.current);
      hiding.current = setTimeout(() => dispatch(hideEventSplash()), delay);
    },
    [dispatch],
  );
  useEffect(() => () => clearTimeout(hiding.current), []);

  useEffect(() => {
    if (showSplash && (isBlocked || isBusy)) dispatch(hideEventSplash());
  }, [dispatch, showSplash, isBlocked, isBusy]);

  const isRunning = !isBlocked && focusedEventId === event.id;
  const period = 3 * 1000 * (event.splashScreenInterval || USUAL_INTERVAL);
  const show = () => {
    const picture = event.splashScreenPhotoSet?.large;
    isDue.current = isBusy;
    if (!picture || isBusy) return;
    dispatch(showEventSplash(picture));
    hideAfter(event.splashScreenDuration ?? USUAL_DURATION);
  };
  // Somebody who just came back is left in peace for one period.
  useRecursiveTimeout(show, isRunning ? period : null, !wasBlocked);

  // On a first visit the person's profile stands above the tabs.
  // biome-ignore lint/correctness/useExhaustiveDependencies: when they have come back to the tabs
  useEffect(() => {
    if (isRunning && !isBusy && isDue.current) show();
  }, [isBusy, isRunning]);

  if (!splashSource || hasFailed) return null;
  return (
    <Modal
      visible={showSplash}
      animationType="slide"
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => {}}
    >
      <Picture
        alt={event.name}
        source={splashSource}
        onError={() => {
          setHasFailed(true); // for the rest of the run
          hideAfter(AFTER_FAILURE);
        }}
        style={styles.picture}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1, width: '100%' } });
