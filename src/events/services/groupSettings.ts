/*
 * Asks the server for a group's settings and has forOpenEvent carry the request out, with an
 * action type for the case that it fails. The request resolves to a thunk instead of data, so the
 * check of the held group reads the state at the moment of writing. That thunk also sets the flag
 * that is returned once the dispatch has settled.
 */
import { fetchGroupSettings } from '@/api/endpoints/eventGroups';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { AsyncAction } from '@/foundation/store/types';
import { getColorMode } from '@/foundation/theme/useTheme';
import { isSameId } from '@/foundation/utilities/isSameId';

/**
 * Fetches a group's settings into the store, unless an event of another group is open when they
 * come. Tells whether they changed; never fails.
 */
export async function getEventGroupSettings(eventGroupId?: number | string | null) {
  const store = getStore();
  if (!store || !eventGroupId) {
    onError({ error: new Error('No event group to get the settings of') });
    return false;
  }
  let hasChanged = false;
  const ask = async (): Promise<AsyncAction> => {
    const data = await fetchGroupSettings(eventGroupId);
    if (!data) throw new Error('The server gave no group settings');
    return (dispatch, getState) => {
      const { eventData, eventGroupConfig: before } = getState();
      const heldIn = eventData.eventGroupId;
      // If 7 was asked for and 12 is held by now, nothing is written; with no held group the
      // settings are taken.
      if (heldIn && !isSameId(heldIn, eventGroupId)) return;
      dispatch({ type: types.UPDATE_APP_SETTINGS_ONLINE, payload: { data } });
      // Must follow the settings, as the mode is worked out from the state that has them.
      dispatch({ type: types.UPDATE_COLOR_MODE, payload: getColorMode(getState()) });
      // Compared as text, so a new object with equal content is no change.
      hasChanged = JSON.stringify(getState().eventGroupConfig) !== JSON.stringify(before);
    };
  };
  const eventId = eventIdSelector(store.getState());
  const failed = types.UPDATE_APP_SETTINGS_OFFLINE;
  const question = { name: 'groupSettings', about: eventGroupId, eventId, ask, failed } as const;
  await store.dispatch(forOpenEvent(question));
  return hasChanged;
}
