import type { AsyncAction } from '@/foundation/store/types';
import { meetingsApi } from '@/meetings/services/meetingsApi';

/** Somebody else has changed a meeting. Whoever shows the schedule asks for it again. */
export const refreshSchedule = (): AsyncAction => (dispatch) => {
  const { type, payload } = meetingsApi.util.invalidateTags(['MeetingsSchedule']);
  dispatch({ type: type as `meetings/${string}`, payload });
};
