import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useLatest } from '@/foundation/hooks/useLatest';
import type { RootNavigation, Route, ScreenNavigation } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Leads anywhere, from inside a screen or outside. */
export const useAppNavigation = () => useNavigation<RootNavigation>();

/** The handle of the screen around the caller. */
export const useScreenNavigation = () => useNavigation<ScreenNavigation>();

/** The route of the screen around the caller. A screen itself takes `OfRoute` as its props. */
export const useAppRoute = (): Route => useRoute<Route & { params?: object }>();

/** Calls just before the screen around the caller closes, whichever way somebody goes back. */
export function useBeforeClosing(onClosing: () => void) {
  const navigation = useNavigation();
  const latest = useLatest(onClosing);
  useEffect(
    () => navigation.addListener('beforeRemove', () => latest.current()),
    [navigation, latest],
  );
}

/** Calls when the app leads to another screen by itself, as a tapped push does. */
export function useLedAway(onLedAway: () => void) {
  const screen = useStoreSelector((state) => state.appLoading.currentRoute);
  const last = useRef(screen);
  const latest = useLatest(onLedAway);
  useEffect(() => {
    if (last.current !== screen) latest.current();
    last.current = screen;
  }, [screen, latest]);
}
