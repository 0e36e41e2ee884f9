import type { PermissionResponse } from 'expo';

type Ask = () => Promise<PermissionResponse>;

/** The system didn't say what the app may do. */
export class PermissionFailure extends Error {}

/** Asks the person unless they have decided already. 'blocked': only the settings change that. */
export async function askPermission(check: Ask, request: Ask) {
  try {
    const { granted, canAskAgain } = await check();
    if (granted) return 'granted';
    if (!canAskAgain) return 'blocked';
    return (await request()).granted ? 'granted' : 'denied';
  } catch (cause) {
    throw new PermissionFailure('Permission check failed', { cause });
  }
}
