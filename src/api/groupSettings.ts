import { fetchGroupSettings } from '@/api/endpoints/eventGroups';
import { onError } from '@/foundation/errors/onError';
import {
  UPDATE_APP_SETTINGS_OFFLINE,
  UPDATE_APP_SETTINGS_ONLINE,
} from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { isSameId } from '@/foundation/utilities/isSameId';

const storedConfig = () => JSON.stringify(getStore()?.getState().eventGroupConfig);

/**
 * Fetches a group's settings into the store, unless an event of another group is open when they
 * come. Tells whether they changed; never fails.
 */
export async function getEventGroupSettings(eventGroupId?: number | string | null) {
  try {
    if (!eventGroupId) throw new Error('No event group to get the settings of');
    const data = await fetchGroupSettings(eventGroupId);
    if (!data) {
      getStore()?.dispatch({ type: UPDATE_APP_SETTINGS_OFFLINE });
      throw new Error('The server gave no group settings');
    }
    const heldIn = getStore()?.getState().eventData.eventGroupId;
    if (heldIn && !isSameId(heldIn, eventGroupId)) return false;
    const before = storedConfig();
    getStore()?.dispatch({ type: UPDATE_APP_SETTINGS_ONLINE, payload: { data } });
    return storedConfig() !== before;
  } catch (error) {
    onError({ error });
    return false;
  }
}
