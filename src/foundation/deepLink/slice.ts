/*
 * Holds the one deep-link record that waits to be acted on. A new record replaces the old one
 * whole, with no merging of fields, and clearing goes back to null.
 */
import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import { CLEAR_DEEP_LINK_DATA, DEEP_LINK_DATA } from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type DeepLinkState = { deepLinkData: DeepLinkRecord | null };

export const INITIAL_STATE: DeepLinkState = { deepLinkData: null };

export function deepLinkDataReducer(
  state = INITIAL_STATE,
  { type, payload }: StoreAction,
): DeepLinkState {
  switch (type) {
    case DEEP_LINK_DATA:
      return { deepLinkData: payload };
    case CLEAR_DEEP_LINK_DATA:
      return { ...INITIAL_STATE };
    default:
      return state;
  }
}
