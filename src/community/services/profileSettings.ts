import { getUserSettings, updateUserSettings } from '@/api/endpoints/profiles';
import { createPersonalQueue } from '@/api/endWithPerson';
import type { UserSettings } from '@/api/records/profiles';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent, outdate } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import { UPDATE_PROFILE_SETTINGS_ONLINE } from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

// What others may learn of the person, and what the person wants to hear of

export const getProfileSettings = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const ask = async (): Promise<StoreAction> => ({
    type: UPDATE_PROFILE_SETTINGS_ONLINE,
    payload: await getUserSettings(),
  });
  const eventId = eventIdSelector(getState());
  return dispatch(forOpenEvent({ name: 'profileSettings', eventId, ask }));
};

const inQueue = createPersonalQueue();

/**
 * They are saved whole, so each change begins with what the server has, and waits for the one
 * before. Gives what the server has from then on, or nothing after a failure.
 */
export const updateProfileSettings =
  (change: Partial<UserSettings>): AsyncAction<Promise<UserSettings | undefined>> =>
  async (dispatch) => {
    try {
      const payload = await inQueue(async () => {
        const { chatPush: _, ...settings } = await getUserSettings(); // the server keeps it
        return updateUserSettings({ ...settings, ...change });
      });
      dispatch({ type: UPDATE_PROFILE_SETTINGS_ONLINE, payload });
      dispatch(outdate('profileSettings'));
      return payload;
    } catch (error) {
      onError({ error, errorType: 'settingsFailed', isAwaited: true });
      await dispatch(getProfileSettings()); // the server may have it: then only its answer was lost
      return undefined;
    }
  };

/** Messages in chats go with all others. */
export const pushes = (isWanted: boolean) => ({ notificationsPush: isWanted, chatPush: isWanted });
