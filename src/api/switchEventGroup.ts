import { updateConnectionInstance } from '@/api/clients';
import { getEventGroupTokensFromStorage, setCurrentEventGroupId } from '@/api/credentials';
import { getEventGroupSettings } from '@/api/groupSettings';
import { onError } from '@/foundation/errors/onError';
import { CLEAN_STORE } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';

/**
 * Makes the person's stored login to a group the current one. Everything read from the store before
 * is gone after. Tells whether the group's settings changed.
 */
export async function switchEventGroup(eventGroupId: number | string) {
  try {
    const login = await getEventGroupTokensFromStorage(eventGroupId);
    if (!login) throw new Error('There is no login to this event group');
    updateConnectionInstance(login.access_token);
    await setCurrentEventGroupId(eventGroupId);
    getStore()?.dispatch({ type: CLEAN_STORE });
    return await getEventGroupSettings(eventGroupId);
  } catch (error) {
    onError({ error });
    throw error;
  }
}
