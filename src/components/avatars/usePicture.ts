import { useState } from 'react';
import { validateString } from '@/foundation/utilities/validateString';

/**
 * What a `Picture` needs to show a person. Undefined without an address, and after it failed to
 * load; another address is tried again.
 */
export function usePicture(address: string | null | undefined) {
  const [failed, setFailed] = useState<string>();
  if (!validateString(address) || address === failed) return undefined;
  return { source: address, onError: () => setFailed(address) };
}
