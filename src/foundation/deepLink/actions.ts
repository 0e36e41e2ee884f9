import { PUSH_DEEP_LINK, WEB_DEEP_LINK } from '@/foundation/constants';
import {
  getDeepLinkEventId,
  hasPushSelector,
  hasWebDeepLinkSelector,
} from '@/foundation/deepLink/selectors';
import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import { CLEAR_DEEP_LINK_DATA, DEEP_LINK_DATA } from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';
import { isSameId } from '@/foundation/utilities/isSameId';

export const sendDeepLinkData = (record: DeepLinkRecord): StoreAction => ({
  type: DEEP_LINK_DATA,
  payload: record,
});

const isPending: Record<string, (state: RootState) => boolean> = {
  [PUSH_DEEP_LINK]: hasPushSelector,
  [WEB_DEEP_LINK]: hasWebDeepLinkSelector,
};

/**
 * A screen clears the kind of record that may have named it, and leaves the other kind alone. A
 * screen of an event leaves a record alone that is on its way to another one.
 */
export const clearDeepLinkData =
  (kind = 'ALL', eventId?: number): AsyncAction =>
  (dispatch, getState) => {
    const state = getState();
    const isForHere = eventId === undefined || isSameId(getDeepLinkEventId(state), eventId);
    if (isForHere && (isPending[kind]?.(state) ?? true)) dispatch({ type: CLEAR_DEEP_LINK_DATA });
  };
