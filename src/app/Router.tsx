/*
 * Mounts the app's navigation at the saved place and turns each change of its state into side
 * effects. The class is an error boundary around the function component that holds the container:
 * a first failure remounts that component without the saved place, a second is thrown on to the
 * boundary above. The state handler saves the state, follows the focused page and tells the store
 * the current route names. It runs once when the container is ready and then on state changes,
 * with two refs to tell what is new.
 */
import {
  findFocusedRoute,
  type InitialState,
  type NavigationAction,
  NavigationContainer,
  type NavigationState,
} from '@react-navigation/native';
import { Component, type ErrorInfo, useEffect, useRef } from 'react';
import { SideMenuDrawer } from '@/app/SideMenuDrawer';
import { saveNavigation } from '@/app/savedNavigation';
import { getOutcome } from '@/app/startUp';
import { LoadingPage } from '@/app/startup/LoadingPage';
import { startChange } from '@/components/overlays/layers';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { AppConfig, DEVELOPMENT_MODE } from '@/foundation/configuration/appConfig';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { geFocusedRouteNameFromNavigationState } from '@/foundation/navigation/focusedRoute';
import { goBackOrLeave } from '@/foundation/navigation/goBack';
import { navigationContainer as container } from '@/foundation/navigation/rootNavigation';
import { UPDATE_CURRENT_ROUTE_NAME } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { recordJSErrorWithCrashlytics } from '@/foundation/tracking/crashReporting';
import { safeStringify } from '@/foundation/utilities/json';
import { NewMeetingFromChat } from '@/meetings/embeds/NewMeetingFromChat';
import { GesturesRoot } from '@/platform/gesturesRoot';
import { hardwareBack } from '@/platform/hardwareBack';
import { followPage } from '@/platform/pageFocus';

const ApiCallTracing = lazyPiece(
  async () => (await import('@/components/developer/ApiCallTracing')).ApiCallTracing,
);

type Shown = { currentScreen?: string; currentDrawerRouteName: string };

/**
 * The drawer is the root navigator, so the route at its index is the open stack: with three routes
 * and index 1, the second one's name. A focused name of null becomes undefined to fit the type.
 */
const placeOf = (state: NavigationState): Shown => ({
  currentDrawerRouteName: state.routes[state.index].name,
  currentScreen: geFocusedRouteNameFromNavigationState(state) ?? undefined,
});

const getTitle = () => (container.getCurrentOptions() as { title?: string } | undefined)?.title;

function reportUnhandled({ type, payload }: NavigationAction) {
  recordJSErrorWithCrashlytics(
    new Error(type),
    { errorType: ERROR_TYPES.navigationError, type, payload: safeStringify(payload) },
    ERROR_TYPES.navigationError,
  );
}

type Fall = { failure?: { error: unknown } };

/** A place that an update of the app can't draw any more costs the place. What falls again is the app. */
export class Router extends Component<object, Fall> {
  state: Fall = {};
  /** The fall that cost the place. */
  first?: Fall['failure'];

  /**
   * Wraps the error in a fresh object, so two falls differ by identity even when the same error
   * value is thrown twice, or when that value is undefined.
   */
  static getDerivedStateFromError = (error: unknown): Fall => ({ failure: { error } });

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    // React calls this after the fallback has been committed. During the render right after the
    // first fall the field is therefore still unset, and the check in render lets that one
    // through.
    this.first = this.state.failure;
    const errorInfo = { componentStack: componentStack ?? '' };
    recordJSErrorWithCrashlytics(error, errorInfo, ERROR_TYPES.navigationError);
  }

  render() {
    const { failure } = this.state;
    if (failure && this.first && failure !== this.first) throw failure.error;
    // The key goes from "true" to "false" at the first fall and forces a new mount. Without it the
    // container would stay, and it reads its initial state only when it mounts.
    return (
      <Screens key={String(!failure)} place={failure ? undefined : getOutcome()?.navigation} />
    );
  }
}

function Screens({ place }: { place?: InitialState }) {
  const dispatch = useStoreDispatch();
  const followed = useRef<string>(undefined);
  // Empty names match no real place, so the first state is reported to the store.
  const reported = useRef<Shown>({ currentScreen: '', currentDrawerRouteName: '' });

  useEffect(() => hardwareBack.byDefault(() => goBackOrLeave(container)), []);

  function onStateChange(state: NavigationState | undefined) {
    if (!state) return;
    saveNavigation(state);
    const page = findFocusedRoute(state)?.key;
    // Compares route keys, not names: one page opened over another of the same name is followed as
    // new, yet dispatches nothing below, since both names stay equal.
    if (page !== followed.current) {
      followPage(AppConfig.appName, getTitle);
      if (followed.current) startChange(); // a second tap would press what the new page has there
    }
    followed.current = page;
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

  return (
    <NavigationContainer
      ref={container}
      initialState={place}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onReady={() => onStateChange(container.getRootState())}
      onStateChange={onStateChange}
      onUnhandledAction={reportUnhandled}
    >
      <GesturesRoot>
        <NewMeetingFromChat />
        <SideMenuDrawer />
        {DEVELOPMENT_MODE ? <ApiCallTracing /> : null}
      </GesturesRoot>
      <LoadingPage />
    </NavigationContainer>
  );
}
