/*
 * Reads the navigation values of the surrounding screen and passes those that were asked for to a
 * render function, together with the caller's other props. The hooks run whatever the flags say,
 * so it has to stand inside a screen. The navigator's whole state is the exception: a component of
 * its own subscribes to it, and is drawn only on request.
 */
import { type NavigationState, useIsFocused, useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useAppNavigation, useAppRoute } from '@/foundation/navigation/hooks';
import type { RootNavigation, Route } from '@/foundation/navigation/types';

export type NavigationInputs = {
  navigation?: RootNavigation;
  route?: Route;
  isFocused?: boolean;
  navigationState?: NavigationState;
};

export type Injections = {
  injectNavigation?: boolean;
  injectRoute?: boolean;
  injectIsFocused?: boolean;
  injectNavigationState?: boolean;
};

type Props<Rest> = Injections & Rest & { children: (inputs: NavigationInputs & Rest) => ReactNode };

/** Drawn anew at each step of the navigator, so only for those who ask. */
const WithNavigationState = (props: { children: (state: NavigationState) => ReactNode }) =>
  props.children(useNavigationState((state) => state));

/** Hands a screen's navigation to what is no screen itself. What the caller gives wins. */
export function WithNavigation<Rest extends object>({
  injectNavigation,
  injectRoute,
  injectIsFocused,
  injectNavigationState,
  children,
  ...rest
}: Props<Rest>) {
  const isFocused = useIsFocused();
  const navigation = useAppNavigation();
  const route = useAppRoute();
  // A flag that is off adds no key at all. `rest` is spread last, so a caller's own `isFocused`
  // replaces the injected one.
  const inputs = {
    ...(injectNavigation && { navigation }),
    ...(injectRoute && { route }),
    ...(injectIsFocused && { isFocused }),
    ...(rest as unknown as Rest),
  };
  // Switching this flag later changes the type of element drawn here, so the content would be
  // mounted anew and lose its state.
  if (!injectNavigationState) return children(inputs);
  return (
    <WithNavigationState>
      {(navigationState) => children({ navigationState, ...inputs })}
    </WithNavigationState>
  );
}
