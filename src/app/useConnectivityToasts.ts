import { useEffect } from 'react';
import { errors } from '@/foundation/texts';
import { showToast, UNTIL_CLOSED } from '@/foundation/toast';
import { network } from '@/platform/network';

/** Milliseconds for which a new state must last: Wi-Fi in a full hall comes and goes. */
const SETTLING = 5000;

/** Says so when the connection is lost for good, and when it is back. */
export function useConnectivityToasts() {
  useEffect(() => {
    let wasConnected: boolean | null = true;
    let timer: ReturnType<typeof setTimeout> | undefined;

    function announce(isConnected: boolean | null) {
      if (isConnected === wasConnected) return;
      wasConnected = isConnected;
      const message = isConnected ? errors.backOnline : errors.noConnection;
      showToast(message, { duration: UNTIL_CLOSED, showClose: true });
    }

    const stop = network.watch(({ isConnected }) => {
      clearTimeout(timer);
      timer = setTimeout(() => announce(isConnected), SETTLING);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
}
