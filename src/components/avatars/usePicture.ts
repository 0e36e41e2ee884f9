import { useState } from 'react';
import type { ImageProps } from 'react-native';
import { validateString } from '@/foundation/utilities/validateString';

/**
 * What an `Image` needs to show a person's picture, kept small in memory. Undefined without one,
 * and after it failed to load; another address is tried again.
 */
export function usePicture(address: string | null | undefined): ImageProps | undefined {
  const [failed, setFailed] = useState<string>();
  if (!validateString(address) || address === failed) return undefined;
  return {
    source: { uri: address, cache: 'force-cache' },
    resizeMethod: 'resize',
    resizeMode: 'cover',
    onError: () => setFailed(address),
  };
}
