import { useEffect } from 'react';
import { Session, SingleSpeaker } from '@/app/eventStack/lazyScreens';

/** Milliseconds in which an event has the device for its first screen. */
const FIRST_SCREEN = 2000;

/** Fetches the code of the pages that people open most, so that a tap shows them at once. */
export function useLoadAhead() {
  useEffect(() => {
    const timer = setTimeout(() => {
      // What fails here is asked for again when the page opens.
      for (const { loadAhead } of [Session, SingleSpeaker]) loadAhead().catch(() => {});
    }, FIRST_SCREEN);
    return () => clearTimeout(timer);
  }, []);
}
