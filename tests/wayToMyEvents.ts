import { put } from 'redux-saga/effects';
import type { goToMyEvents } from '@/events/actions';
import { openMyEvents } from '@/foundation/navigation/openMyEvents';
import { HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';

/** Whoever has signed in sees the list, whatever their events. For tests of the sign-in itself. */
export function* goToMyEventsFlow({ payload }: ReturnType<typeof goToMyEvents>) {
  openMyEvents(payload.navigation);
  yield put({ type: HIDE_OVER_APP_LOADER });
}
