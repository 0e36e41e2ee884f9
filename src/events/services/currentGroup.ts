import { getCurrentEventGroupId } from '@/api/credentials';
import { switchEventGroup, takeUpLogin } from '@/api/switchEventGroup';
import { onError } from '@/foundation/errors/onError';
import { STATE_RESTORED } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { isSameId } from '@/foundation/utilities/isSameId';

/**
 * Another group begins with an empty store. Only where the person has been before is kept, and what
 * they typed in its events and haven't sent or saved yet.
 */
export const changeGroup =
  (eventGroupId: number | string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (isSameId(await getCurrentEventGroupId(), eventGroupId)) return;
    const { appSettings, editProfile, chatDrafts, questionDrafts } = getState();
    await switchEventGroup(eventGroupId);
    const { visitedEvents } = appSettings;
    const { drafts } = editProfile;
    const payload = {
      appSettings: { visitedEvents },
      editProfile: { drafts },
      chatDrafts,
      questionDrafts,
    };
    dispatch({ type: STATE_RESTORED, payload });
  };

/**
 * The current group and the state are written one after the other. An app that was killed between
 * the two goes on in the group of the event that it holds. Never fails.
 */
export const returnToHeldGroup = (): AsyncAction<Promise<void>> => async (_, getState) => {
  const { eventGroupId } = getState().eventData;
  try {
    if (!eventGroupId || isSameId(await getCurrentEventGroupId(), eventGroupId)) return;
    await takeUpLogin(eventGroupId);
  } catch (error) {
    onError({ error });
  }
};
