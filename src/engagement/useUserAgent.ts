import { useEffect, useState } from 'react';
import { onError } from '@/foundation/errors/onError';
import { device } from '@/platform/device';

/** How the device's web views name themselves; nothing until known. */
export function useUserAgent() {
  const [userAgent, setUserAgent] = useState<string>();
  useEffect(() => {
    device.getUserAgent().then(setUserAgent, (error) => onError({ error }));
  }, []);
  return userAgent;
}
