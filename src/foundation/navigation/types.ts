import type { NavigationAction } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type {
  EventRoutes,
  MeetingsSettingsRoutes,
  Routes,
  StackRoutes,
  TabRoutes,
} from '@/foundation/navigation/routes';

/** What is opened by its name alone. The other screens are named with their stack. */
type Direct = keyof (StackRoutes & EventRoutes & MeetingsSettingsRoutes & TabRoutes);

/** What `navigate` takes: a route, and the parameters that go with that one. */
export type Destination<Name extends Direct = Direct> = Name extends unknown
  ? undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name], options?: { pop: true }]
    : [name: Name, params: Routes[Name]]
  : never;

/** What the app needs of the navigation container, wherever it is called from. */
export type RootNavigation = {
  navigate<Name extends Direct>(...to: Destination<Name>): void;
  canGoBack(): boolean;
  goBack(): void;
};

/** A screen's own handle. */
export type ScreenNavigation = RootNavigation & {
  isFocused(): boolean;
  setOptions(options: NativeStackNavigationOptions): void;
  dispatch(action: NavigationAction): void;
};

/** An open screen. Without a name it is any of them, and its `name` tells its `params`. */
export type Route<Name extends keyof Routes = keyof Routes> = Name extends unknown
  ? { key: string; name: Name } & (undefined extends Routes[Name]
      ? { params?: Routes[Name] }
      : { params: Routes[Name] })
  : never;

/** What a navigator hands to each of its screens. */
export type OfScreen = { navigation: ScreenNavigation };

/** The same for a screen that reads its parameters. It can be registered under that name only. */
export type OfRoute<Name extends keyof Routes> = OfScreen & { route: Route<Name> };
