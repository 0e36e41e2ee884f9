/*
 * Shows what leaving would cost and, once the person declines to stay, takes them out of the open
 * event's community. Matchmaking is tested first, then the venue community, and the classic
 * community is what remains. Each way returns a promise, and the popup closes when that promise is
 * fulfilled.
 */
import { clearQueryArgs, togglePeople } from '@/community/actions';
import { LeaveWarning } from '@/community/components/LeaveWarning';
import { hasMatchmaking } from '@/community/matchmakingSelectors';
import { changeMembership } from '@/community/services/changeMembership';
import { leaveCommunity } from '@/community/services/classicMembership';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
import { getEvent, getIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import type { AsyncAction } from '@/foundation/store/types';
import { community } from '@/foundation/texts';
import { T40 } from '@/foundation/theme/textStyles';

const leaveMatchmaking =
  (eventId: number): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const { leaveMatchmakingCommunity } = profileService.endpoints;
    // `unwrap` turns a refused mutation into a rejection. Without it the promise of `initiate`
    // would fulfil even on an error, and the failure would look like a success.
    const ask = () => dispatch(leaveMatchmakingCommunity.initiate({ eventId })).unwrap();
    // The list is reset only after a confirmed leave, so a failed attempt keeps the people already
    // loaded.
    if (!(await dispatch(changeMembership(eventId, { ask, done: clearQueryArgs() })))) return;
    dispatch(matchmakingPeopleService.util.resetApiState()); // its people are for members only
  };

/** Takes the person out of the community of the open event, of whichever kind it is. */
const leave = (): AsyncAction<Promise<unknown>> => (dispatch, getState) => {
  const { id: eventId, privacy } = getEvent(getState());
  // This comes before the venue test, so an event with both counts as matchmaking.
  if (hasMatchmaking(getState())) return dispatch(leaveMatchmaking(eventId));
  return getIsVenueCommunityEnabled(getState())
    ? dispatch(togglePeople({ eventId, isHidden: true }))
    : dispatch(leaveCommunity(eventId, privacy === 'PUBLIC'));
};

/** Says what the person would miss, before they leave. */
export const openLeaveCommunityDialog = (): AsyncAction => (dispatch) => {
  const close = () => dispatch(closePopup());
  // Belongs to this one opening of the dialog. It is never set back, so a second press while the
  // request is running sends nothing, and a newly opened dialog starts afresh.
  let isLeaving = false;
  function leaveOnce() {
    if (isLeaving) return;
    isLeaving = true;
    dispatch(leave()).then(close);
  }
  dispatch(
    openPopup({
      type: 'prompt',
      withClose: true,
      useDefaultColors: false,
      title: `${community.leaveCommunity1}\n${community.leaveCommunity2}`,
      titleStyle: T40,
      component: <LeaveWarning />,
      acceptBtnTxt: community.stay,
      onAccept: close,
      onPressOut: close,
      cancelBtnTxt: community.leave,
      onDecline: leaveOnce,
    }),
  );
};
