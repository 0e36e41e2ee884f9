import { useEffect, useState } from 'react';
import { network } from '@/platform/network';

/**
 * Whether the device is online, and whether the last report was about a change. Online is taken
 * for granted until the first report; an undetermined connection counts as none.
 */
export function useIsConnected() {
  const [{ isConnected, wasConnected }, setConnection] = useState({
    isConnected: true,
    wasConnected: true,
  });

  useEffect(
    () =>
      network.watch((report) =>
        setConnection((last) => ({
          isConnected: Boolean(report.isConnected),
          wasConnected: last.isConnected,
        })),
      ),
    [],
  );

  return {
    isConnected,
    connectionLost: wasConnected && !isConnected,
    connectionBack: !wasConnected && isConnected,
  };
}
