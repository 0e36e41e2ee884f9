import { PUSH_DEEP_LINK, WEB_DEEP_LINK } from '@/foundation/constants';
import { hasPushSelector, hasWebDeepLinkSelector } from '@/foundation/deepLink/selectors';
import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import { CLEAR_DEEP_LINK_DATA, DEEP_LINK_DATA } from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState } from '@/foundation/store/types';

export const sendDeepLinkData = (record: DeepLinkRecord) => ({
  type: DEEP_LINK_DATA,
  payload: record,
});

const isPending: Record<string, (state: RootState) => boolean> = {
  [PUSH_DEEP_LINK]: hasPushSelector,
  [WEB_DEEP_LINK]: hasWebDeepLinkSelector,
};

/** A screen clears the kind of record that may have named it, and leaves the other kind alone. */
export const clearDeepLinkData =
  (kind = 'ALL'): AsyncAction =>
  (dispatch, getState) => {
    if (isPending[kind]?.(getState()) ?? true) dispatch({ type: CLEAR_DEEP_LINK_DATA });
  };
