import { recordOf } from '@/api/answers';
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
    const answer = await ajaxRequest({
      method: 'get',
      url: '/api/v2/mobileApp',
      data: { params: { id: eventGroupId } },
    });
    if (answer.status !== 200) {
      getStore()?.dispatch({ type: UPDATE_APP_SETTINGS_OFFLINE });
      throw new Error(`Wrong status: ${answer.status}`);
    }
    const data = recordOf(answer);
    const before = storedConfig();
    getStore()?.dispatch({ type: UPDATE_APP_SETTINGS_ONLINE, payload: { data } });
    return storedConfig() !== before;
  } catch (error) {
    onError({ error });
    return false;
  }
}
