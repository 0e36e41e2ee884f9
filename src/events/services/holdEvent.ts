import { clearEventData, setHeldEventGroup } from '@/events/actions';
import type { EventAnswers } from '@/events/services/askForEvent';
import { changeGroup } from '@/events/services/currentGroup';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { getColorMode } from '@/foundation/theme/useTheme';

/**
 * Puts an event in the place of the held one. Nothing is waited for once the store changes, so the
 * device never keeps half of it; and as one action it can't be cut short by another way in.
 */
export const holdEvent =
  (answers: EventAnswers): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { eventGroupId, event, tabs, venue, settings, upcoming = [], past = [] } = answers;
    const account = answers.account ?? answers.member?.profile;
    await dispatch(changeGroup(eventGroupId));
    dispatch(clearEventData());
    dispatch(setHeldEventGroup(eventGroupId));
    dispatch({ type: types.GET_EVENT_TABS_ONLINE, payload: { data: tabs, event } });
    if (venue) dispatch({ type: types.GET_VENUE_SETTINGS, payload: venue });
    if (settings) dispatch({ type: types.UPDATE_APP_SETTINGS_ONLINE, payload: { data: settings } });
    dispatch({ type: types.UPDATE_COLOR_MODE, payload: getColorMode(getState()) });
    if (account) dispatch({ type: types.USER_PROFILE_ONLINE, payload: { data: account } });
    // The lists outlive a change of group: one that did not come must not be the other group's.
    dispatch({ type: types.GET_UPCOMING_EVENT_LIST_ONLINE, payload: { data: upcoming } });
    dispatch({ type: types.GET_PAST_EVENT_LIST_ONLINE, payload: { data: past } });
  };
