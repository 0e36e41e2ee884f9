import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootNavigation } from '@/foundation/navigation/types';

/** The app's navigation container. */
export const navigationContainer = createNavigationContainerRef();

/** Leads anywhere for code that no screen calls. Everybody else has `useAppNavigation`. */
export const rootNavigation = navigationContainer as RootNavigation;
