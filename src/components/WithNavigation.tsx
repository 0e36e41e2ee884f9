/*
 * Reads navigation, route, focus and navigation state through hooks and passes those asked for to
 * a render function, together with the caller's remaining props.
 */
import {
  type NavigationState,
  useIsFocused,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { RootNavigation } from '@/foundation/navigation/types';

export type NavigationInputs = {
  navigation?: RootNavigation;
  route?: ReturnType<typeof useRoute>;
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

/** Hands a screen's navigation to what is no screen itself. What the caller gives wins. */
export function WithNavigation<Rest extends object>({
  injectNavigation,
  injectRoute,
  injectIsFocused,
  injectNavigationState,
  children,
  ...rest
}: Props<Rest>) {
  // All four hooks run whatever the flags say, since hooks must not be called conditionally. A
  // change of focus or navigation state therefore renders this again even where neither is
  // injected.
  const isFocused = useIsFocused();
  const navigation = useNavigation<RootNavigation>();
  const route = useRoute();
  const navigationState = useNavigationState((state) => state);
  // The caller's props are spread last, so even an explicit undefined replaces an injected value.
  return children({
    ...(injectNavigation && { navigation }),
    ...(injectRoute && { route }),
    ...(injectIsFocused && { isFocused }),
    ...(injectNavigationState && { navigationState }),
    ...(rest as unknown as Rest),
  });
}
