import { PERSISTENCE_KEY } from '@/foundation/constants';
import { isDeadEnd, returnToStack } from '@/foundation/navigation/goBack';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { plainStore } from '@/foundation/storage/plainStore';
import { hardwareBack } from '@/platform/hardwareBack';
import { tellStorageFailure } from '@/platform/storageFailures';

const PREVIOUS_STACK = 'PREVIOUS_TOP_LEVEL_STACK_NAME';

/** The side menu is opened from these. */
const STACKS = [STACKS_NAMES.events, STACKS_NAMES.selectedEvent] as const;

export const setPreviousTopLevelStackName = (name: (typeof STACKS)[number]) =>
  plainStore.setItem(PREVIOUS_STACK, name).catch(tellStorageFailure);

export async function getPreviousTopLevelStackName() {
  const stored = await plainStore.getItem(PREVIOUS_STACK);
  return STACKS.find((name) => name === stored) ?? null;
}

async function getCurrentTopLevelStackName(): Promise<string> {
  try {
    const { routeNames, index } = JSON.parse((await plainStore.getItem(PERSISTENCE_KEY)) ?? '');
    return routeNames[index] ?? STACKS_NAMES.login;
  } catch {
    return STACKS_NAMES.login; // nothing saved yet, or not readable
  }
}

/** Returns to the stack from which the side menu was opened, else one screen back. False: nowhere. */
export async function goBackToPreviousStack(navigation: RootNavigation) {
  const previous = await getPreviousTopLevelStackName();
  const current = await getCurrentTopLevelStackName();
  if (previous && previous !== current && !isDeadEnd(previous)) returnToStack(navigation, previous);
  else if (navigation.canGoBack()) navigation.goBack();
  else return false;
  return true;
}

/** The same for the hardware back button, which leaves the app where there is no way back. */
export async function leaveToPreviousStack(navigation: RootNavigation) {
  if (!(await goBackToPreviousStack(navigation))) hardwareBack.leaveApp();
}
