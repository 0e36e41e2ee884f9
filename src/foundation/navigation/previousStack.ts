import { PERSISTENCE_KEY } from '@/foundation/constants';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import { plainStore } from '@/foundation/storage/plainStore';

const PREVIOUS_STACK = 'PREVIOUS_TOP_LEVEL_STACK_NAME';

type Navigation = {
  navigate(stack: string): void;
  canGoBack(): boolean;
  goBack(): void;
};

export const setPreviousTopLevelStackName = (name: string) =>
  plainStore.setItem(PREVIOUS_STACK, name);

export const getPreviousTopLevelStackName = () => plainStore.getItem(PREVIOUS_STACK);

async function getCurrentTopLevelStackName(): Promise<string> {
  try {
    const { routeNames, index } = JSON.parse((await plainStore.getItem(PERSISTENCE_KEY)) ?? '');
    return routeNames[index] ?? STACKS_NAMES.login;
  } catch {
    return STACKS_NAMES.login; // nothing saved yet, or not readable
  }
}

/** Returns to the stack from which the side menu was opened, else one screen back. */
export async function goBackToPreviousStack(navigation: Navigation) {
  const previous = await getPreviousTopLevelStackName();
  const current = await getCurrentTopLevelStackName();
  if (previous && previous !== current) navigation.navigate(previous);
  else if (navigation.canGoBack()) navigation.goBack();
}
