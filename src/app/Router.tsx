import {
  type InitialState,
  type NavigationAction,
  NavigationContainer,
  type NavigationState,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { SideMenuDrawer } from '@/app/SideMenuDrawer';
import { LoadingPage } from '@/app/startup/LoadingPage';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { PERSISTENCE_KEY } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { geFocusedRouteNameFromNavigationState } from '@/foundation/navigation/focusedRoute';
import { plainStore } from '@/foundation/storage/plainStore';
import { UPDATE_CURRENT_ROUTE_NAME } from '@/foundation/store/actionTypes';
import { recordJSErrorWithCrashlytics } from '@/foundation/tracking/crashReporting';
import { safeStringify } from '@/foundation/utilities/json';
import { NewMeetingFromChat } from '@/meetings/components/NewMeetingFromChat';
import { links } from '@/platform/links';
import { SheetsRoot } from '@/platform/sheets';

type Place = { currentScreen?: string; currentDrawerRouteName: string };

/** Where the person was, unless a link tells the app where to go. */
async function readSavedState(): Promise<InitialState | undefined> {
  try {
    if (await links.getInitialLink()) return undefined;
    const saved = await plainStore.getItem(PERSISTENCE_KEY);
    return saved ? JSON.parse(saved) : undefined;
  } catch {
    return undefined; // not readable: the app starts on its first screen
  }
}

const placeOf = (state: NavigationState): Place => ({
  currentDrawerRouteName: state.routes[state.index].name,
  currentScreen: geFocusedRouteNameFromNavigationState(state) ?? undefined,
});

function reportUnhandled({ type, payload }: NavigationAction) {
  recordJSErrorWithCrashlytics(
    new Error(type),
    { errorType: ERROR_TYPES.navigationError, type, payload: safeStringify(payload) },
    ERROR_TYPES.navigationError,
  );
}

export function Router() {
  const dispatch = useDispatch();
  const [start, setStart] = useState<{ state?: InitialState }>();
  const reported = useRef<Place>({ currentScreen: '', currentDrawerRouteName: '' });

  useEffect(() => {
    readSavedState().then((state) => setStart({ state }));
  }, []);

  function onStateChange(state: NavigationState | undefined) {
    if (!state) return;
    // The next change writes again, so a failed write needs no word.
    plainStore.setItem(PERSISTENCE_KEY, JSON.stringify(state)).catch(() => {});
    const place = placeOf(state);
    const { currentScreen, currentDrawerRouteName } = reported.current;
    if (
      place.currentScreen !== currentScreen ||
      place.currentDrawerRouteName !== currentDrawerRouteName
    ) {
      reported.current = place;
      dispatch({ type: UPDATE_CURRENT_ROUTE_NAME, payload: place });
    }
  }

  if (!start) return null;
  return (
    <NavigationContainer
      initialState={start.state}
      navigationInChildEnabled
      documentTitle={{ formatter: () => AppConfig.appName }}
      onStateChange={onStateChange}
      onUnhandledAction={reportUnhandled}
    >
      <SheetsRoot>
        <NewMeetingFromChat />
        <SideMenuDrawer />
      </SheetsRoot>
      <LoadingPage />
    </NavigationContainer>
  );
}
