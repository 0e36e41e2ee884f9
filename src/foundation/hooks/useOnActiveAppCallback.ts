import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { IS_IOS } from '@/foundation/constants';
import { useLatest } from '@/foundation/hooks/useLatest';
import { asyncStorageSafeGet, asyncStorageSafeSet } from '@/foundation/storage/safeStorage';

/** Plain item: when the app was last left, in ms. A later run of the app reads it too. */
const LEFT_AT = 'backgroundTimestamp';
/** What the system reports first when somebody leaves the app. */
const LEAVING: AppStateStatus = IS_IOS ? 'inactive' : 'background';

type Options = {
  invokeOnMount?: boolean;
  /** The states from which coming back counts. */
  appStateRegex?: RegExp;
  /** The least time away, in ms. */
  backgroundTimeDuration?: number;
};

async function wasAwayFor(duration: number) {
  const leftAt = await asyncStorageSafeGet(LEFT_AT);
  return typeof leftAt === 'number' && Date.now() - leftAt >= duration;
}

/** Calls when the person comes back to the app, and when the screen opens if asked. */
export function useOnActiveAppCallback(
  callback: () => unknown,
  {
    invokeOnMount = false,
    appStateRegex = /inactive|background/,
    backgroundTimeDuration = 0,
  }: Options = {},
) {
  const latest = useLatest({ callback, appStateRegex, backgroundTimeDuration });

  useEffect(() => {
    if (invokeOnMount) latest.current.callback();
  }, [invokeOnMount, latest]);

  useEffect(() => {
    let lastState = AppState.currentState;
    let isMounted = true;

    const subscription = AppState.addEventListener('change', async (state) => {
      const { appStateRegex: away, backgroundTimeDuration: duration } = latest.current;
      const before = lastState;
      lastState = state;
      if (duration && before === 'active' && state === LEAVING) {
        await asyncStorageSafeSet(LEFT_AT, Date.now());
      }
      if (state !== 'active' || !away.test(before)) return;
      if (duration && !(await wasAwayFor(duration))) return;
      if (isMounted) latest.current.callback();
    });
    return () => {
      isMounted = false;
      subscription.remove();
    };
  }, [latest]);
}
