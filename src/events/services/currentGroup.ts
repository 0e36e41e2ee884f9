import { getCurrentEventGroupId } from '@/api/credentials';
import { switchEventGroup } from '@/api/switchEventGroup';
import { markEventAsVisited } from '@/foundation/appSettings/slice';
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
