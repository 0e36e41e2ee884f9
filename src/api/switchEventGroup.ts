import { updateConnectionInstance } from '@/api/clients';
import { getEventGroupTokensFromStorage, setCurrentEventGroupId } from '@/api/credentials';
import { CLEAN_STORE } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';

/**
 * Makes the person's stored login to a group the current one, and everything read from the store
 * before is gone after. A failure changes nothing.
 */
export async function switchEventGroup(eventGroupId: number | string) {
  const login = await getEventGroupTokensFromStorage(eventGroupId);
  if (!login) throw new Error('There is no login to this event group');
  await setCurrentEventGroupId(eventGroupId);
  updateConnectionInstance(login.access_token);
  getStore()?.dispatch({ type: CLEAN_STORE });
}
