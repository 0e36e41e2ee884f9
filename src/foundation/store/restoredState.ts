/** Sent once, at the start: the slices that an earlier run left take the place of the initial ones. */
export const STATE_RESTORED_ACTION = 'STATE_RESTORED';

export type StateRestoredAction = {
  type: typeof STATE_RESTORED_ACTION;
  /** Slices by name. */
  payload: Record<string, object | undefined>;
};

export const isStateRestored = (action: { type: string }): action is StateRestoredAction =>
  action.type === STATE_RESTORED_ACTION;
