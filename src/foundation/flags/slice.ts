import { type FlagValues, featureFlags } from '@/foundation/flags/registry';
import { UPDATE_FEATURE_FLAGS } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

const initialState: FlagValues = Object.fromEntries(
  Object.entries(featureFlags).map(([key, { defaultVal }]) => [key, defaultVal]),
);

/** The last known flags, for code outside screens and for the next start. */
export function featuresFlagsReducer(
  state = initialState,
  { type, payload }: StoreAction,
): FlagValues {
  return type === UPDATE_FEATURE_FLAGS ? { ...state, ...payload.flags } : state;
}
