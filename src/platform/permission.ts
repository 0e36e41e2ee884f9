import type { PermissionResponse } from 'expo';

type Ask = () => Promise<PermissionResponse>;

/** Asks the person unless they have decided already. 'blocked': only the settings change that. */
export async function askPermission(check: Ask, request: Ask) {
  const { granted, canAskAgain } = await check();
  if (granted) return 'granted';
  if (!canAskAgain) return 'blocked';
  return (await request()).granted ? 'granted' : 'denied';
}
