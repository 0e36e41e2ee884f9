/*
 * Shows the event's picture as a layer at intervals and takes it down after a while.
 * useRecursiveTimeout calls show, which puts the picture in the store and sets the timer to hide
 * it; the layer then follows showSplash from the store. A block, a video or a dialog hides it
 * early, and a showing missed because of a dialog is made up for once the dialog has gone.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { isVideoPlaying } from '@/agenda/selectors';
import { Layer } from '@/components/overlays/Layer';
import { useHasDialog } from '@/components/overlays/layers';
import { BACKDROP, Picture } from '@/components/pictures/Picture';
import { hideEventSplash, showEventSplash } from '@/events/actions';
import { getEvent } from '@/foundation/event/selectors';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import { eventSplashSelector } from '@/foundation/navigation/appLoadingSlice';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Seconds. */
const USUAL_INTERVAL = 120;
/** Milliseconds. */
const USUAL_DURATION = 3000;
/**
 * Milliseconds until the store hears that a picture which did not load is hidden.
 */
const AFTER_FAILURE = 1000;

/** The open event's picture, over all of its pages, from time to time while no dialog is open. */
export function EventSplash() {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const { showSplash, splashSource, focusedEventId, ...splash } =
    useStoreSelector(eventSplashSelector);
  const hasDialog = useHasDialog();
  const hasVideo = useStoreSelector(isVideoPlaying);
  const isBlocked = splash.isSplashBlocked || hasVideo;
  /** The event that has shown its picture. From then on, whoever comes back to it has a period of peace. */
  const [greeted, setGreeted] = useState<number>();
  const [hasFailed, setHasFailed] = useState(false);
  // Set when a showing met an open dialog. A ref, as nothing drawn depends on it.
  const isDue = useRef(false);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);

  const hideAfter = useCallback(
    (delay: number) => {
      // One timer at a time: an older one left running would cut the next showing short.
      clearTimeout(hiding.current);
      hiding.current = setTimeout(() => dispatch(hideEventSplash()), delay);
    },
    [dispatch],
  );
  useEffect(() => () => clearTimeout(hiding.current), []);

  useEffect(() => {
    if (showSplash && (isBlocked || hasDialog)) dispatch(hideEventSplash());
  }, [dispatch, showSplash, isBlocked, hasDialog]);

  const isRunning = !isBlocked && focusedEventId === event.id;
  // An interval of 10 gives 30000 ms. A missing interval or 0 becomes 120, so 360000 ms; the
  // duration below uses ??, where 0 stays 0.
  const period = 3 * 1000 * (event.splashScreenInterval || USUAL_INTERVAL);
  const show = () => {
    const picture = event.splashScreenPhotoSet?.large;
    isDue.current = hasDialog;
    if (!picture || hasDialog) return;
    dispatch(showEventSplash(picture));
    setGreeted(event.id);
    hideAfter(event.splashScreenDuration ?? USUAL_DURATION);
  };
  // A null period stops the timer. The last argument is true until the event has been greeted, so
  // that its first picture need not wait for a period.
  useRecursiveTimeout(show, isRunning ? period : null, greeted !== event.id);

  // biome-ignore lint/correctness/useExhaustiveDependencies: when the dialog has gone
  useEffect(() => {
    if (isRunning && !hasDialog && isDue.current) show();
  }, [hasDialog, isRunning]);

  if (!splashSource || hasFailed) return null;
  return (
    <Layer isShown={showSplash} importance="splash" title={event.name} animationType="slide">
      <Picture
        alt={event.name}
        source={splashSource}
        onError={() => {
          setHasFailed(true); // for the rest of the run
          hideAfter(AFTER_FAILURE);
        }}
        style={BACKDROP}
      />
    </Layer>
  );
}
