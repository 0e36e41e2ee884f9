import { isRecord } from '@/api/answers';
import { ajaxRequest } from '@/api/requests';
import { onError } from '@/foundation/errors/onError';
import {
  UPDATE_APP_SETTINGS_OFFLINE,
  UPDATE_APP_SETTINGS_ONLINE,
} from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';

const storedConfig = () => JSON.stringify(getStore()?.getState().eventGroupConfig);

/** Fetches a group's settings into the store. Tells whether they changed; never fails. */
export async function getEventGroupSettings(eventGroupId?: number | string | null) {
  try {
    if (!eventGroupId) throw new Error('No event group to get the settings of');
    const { status, data } = await ajaxRequest({
      method: 'get',
      url: '/api/v2/mobileApp',
      data: { params: { id: eventGroupId } },
    });
    if (status !== 200) {
      getStore()?.dispatch({ type: UPDATE_APP_SETTINGS_OFFLINE });
      throw new Error(`Wrong status: ${status}`);
    }
    // A sign-in page of some Wi-Fi would leave the app without colours, for good.
    if (!isRecord(data)) throw new Error('The answer holds no group settings');
    const before = storedConfig();
    getStore()?.dispatch({ type: UPDATE_APP_SETTINGS_ONLINE, payload: { data } });
    return storedConfig() !== before;
  } catch (error) {
    onError({ error });
    return false;
  }
}
