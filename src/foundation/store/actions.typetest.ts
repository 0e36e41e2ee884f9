import { onError } from '@/foundation/errors/onError';
import { SET_PRIMARY_EMAIL } from '@/foundation/store/actionTypes';
import type { AppDispatch } from '@/foundation/store/types';
import { put } from '@/foundation/store/waitFor';

/** Never called: the type check fails when the compiler lets one of these through. */
export function refused(dispatch: AppDispatch) {
  // @ts-expect-error no such action
  dispatch({ type: 'SET_EMAIL', payload: 'anna@example.com' });
  // @ts-expect-error a payload of the wrong kind
  dispatch({ type: SET_PRIMARY_EMAIL, payload: 7 });
  // @ts-expect-error no payload
  put({ type: SET_PRIMARY_EMAIL });
  // @ts-expect-error a failure action without its payload
  onError({ actionType: SET_PRIMARY_EMAIL });
}
