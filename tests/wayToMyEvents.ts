import { openMyEvents } from '@/events/services/openMyEvents';
import { HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';
import { put } from '@/foundation/store/waitFor';

/** Whoever has signed in sees the list, whatever their events. For tests of the sign-in itself. */
export function* goToMyEventsFlow({ payload }: StoreAction<'AUTHORIZE_TO_MY_EVENTS'>) {
  openMyEvents(payload.navigation);
  yield put({ type: HIDE_OVER_APP_LOADER });
}
