import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { StackRoutes } from '@/foundation/navigation/routes';
import type { RootNavigation } from '@/foundation/navigation/types';
import { getStore } from '@/foundation/store/storeHandle';
import { hardwareBack } from '@/platform/hardwareBack';

/** No way back leads here: who has left the sign-in is in, and an event that is gone is blank. */
export const isDeadEnd = (stack: string) =>
  stack === STACKS_NAMES.login ||
  (stack === STACKS_NAMES.selectedEvent && !getStore()?.getState().eventData.currentEventId);

/** What the hardware back button does unless a screen knows better. */
export function goBackOrLeave(navigation: Pick<RootNavigation, 'canGoBack' | 'goBack'>) {
  if (navigation.canGoBack()) navigation.goBack();
  else hardwareBack.leaveApp();
}

/** Closes the stack in front for another one: going back from there doesn't open it again. */
export const returnToStack = (navigation: RootNavigation, stack: keyof StackRoutes) =>
  navigation.navigate(stack, undefined, { pop: true });
