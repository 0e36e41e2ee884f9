import { useEffect, useState } from 'react';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';

/** When the device last came back online, in milliseconds since the epoch. 0: it was never away. */
export function useBackOnlineAt() {
  const { connectionBack } = useIsConnected();
  const [at, setAt] = useState(0);
  useEffect(() => {
    if (connectionBack) setAt(Date.now());
  }, [connectionBack]);
  return at;
}
