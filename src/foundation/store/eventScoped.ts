import { CLEAR_EVENT_DATA_ON_CHANGE } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

/** A slice that belongs to the open event: it starts anew when another event is entered. */
export const eventScoped =
  <State>(
    initialState: State,
    react: (state: State, action: StoreAction) => State = (state) => state,
  ) =>
  (state: State = initialState, action: StoreAction): State =>
    action.type === CLEAR_EVENT_DATA_ON_CHANGE ? initialState : react(state, action);
