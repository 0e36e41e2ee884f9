import { TIMEOUTS_COUNTER_CONSTRAIN, TIMEOUTS_INTERVAL } from '@/foundation/constants';
import { UPDATE_LATEST_POOR_CONNECTIVITY_TOAST_APPEARANCE } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { showToast, UNTIL_CLOSED } from '@/foundation/toast';

/** Since the toast was last shown. */
let lostCalls = 0;

const lastShown = () => getStore()?.getState().settings.latestPoorConnectivityToastAppearance ?? 0;

/**
 * Counts a call that got no answer on a device that is online. When there are many it says so and
 * leads to the network settings, but not again within the quarter of an hour; `force` says it now.
 */
export function showPoorConnectivityToast(force = false) {
  lostCalls += 1;
  const now = Date.now();
  const isDue = lostCalls >= TIMEOUTS_COUNTER_CONSTRAIN && now - lastShown() >= TIMEOUTS_INTERVAL;
  if (!force && !isDue) return;
  showToast({ kind: 'poorConnectivity' }, { duration: UNTIL_CLOSED, showClose: true });
  getStore()?.dispatch({ type: UPDATE_LATEST_POOR_CONNECTIVITY_TOAST_APPEARANCE, payload: now });
  lostCalls = 0;
}
