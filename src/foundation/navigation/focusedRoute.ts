import { getFocusedRouteNameFromRoute, type NavigationState } from '@react-navigation/native';

/** The screen that is open inside the current stack; undefined until that stack has told. */
export function geFocusedRouteNameFromNavigationState(state?: NavigationState) {
  return state ? getFocusedRouteNameFromRoute(state.routes[state.index]) : null;
}
