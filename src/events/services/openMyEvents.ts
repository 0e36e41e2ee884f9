import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';

/** Leads to the list of a person's events and leaves the pages above it. */
export const openMyEvents = (navigation: RootNavigation) =>
  navigation.navigate(STACKS_NAMES.events, {
    screen: EVENTS_STACK_SCREENS_NAMES.MY_EVENTS,
    pop: true,
  });
