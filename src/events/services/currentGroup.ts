import { getCurrentEventGroupId } from '@/api/credentials';
import { switchEventGroup, takeUpLogin } from '@/api/switchEventGroup';
import { markEventAsVisited } from '@/foundation/appSettings/slice';
import { onError } from '@/foundation/errors/onError';
import type { AsyncAction } from '@/foundation/store/types';
import { isSameId } from '@/foundation/utilities/isSameId';

/** Another group begins with an empty store. Only where the person has been before is kept. */
export const changeGroup =
  (eventGroupId: number | string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (isSameId(await getCurrentEventGroupId(), eventGroupId)) return;
    const visited = Object.values(getState().appSettings.visitedEvents);
    await switchEventGroup(eventGroupId);
    for (const id of visited) dispatch(markEventAsVisited(id));
  };

/**
 * The current group and the state are written one after the other. An app that was killed between
 * the two goes on in the group of the event that it holds. Never fails.
 */
export const returnToHeldGroup = (): AsyncAction<Promise<void>> => async (_, getState) => {
  const { eventGroupId } = getState().eventData;
  if (!eventGroupId) return;
  try {
    const current = await getCurrentEventGroupId().catch(() => undefined); // damaged: it is written anew
    if (!isSameId(current, eventGroupId)) await takeUpLogin(eventGroupId);
  } catch (error) {
    onError({ error });
  }
};
