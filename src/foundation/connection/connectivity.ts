import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import { network } from '@/platform/network';

/**
 * Asks whether the device is online. Given an action, runs it when online and says
 * "No internet connection" otherwise; without one it only answers.
 */
export async function networkValidator(action?: () => unknown): Promise<boolean | null> {
  const { isConnected } = await network.getState();
  if (action && isConnected) action();
  if (action && !isConnected) showToast(errors.noConnection);
  return isConnected;
}
