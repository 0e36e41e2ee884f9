/*
 * Asks for confirmation in a popup and then takes the person out of the open event's community.
 * Where the venue community is enabled, leaving means hiding the person through `togglePeople`;
 * otherwise the classic endpoint is called between a start action and one for the outcome.
 */
import { leaveEventCommunity } from '@/api/endpoints/community';
import { togglePeople } from '@/community/actions';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector, getIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { community } from '@/foundation/texts';

/** Takes the person out of the community of the open event, of whichever kind it is. */
const leaveCommunity = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const eventId = eventIdSelector(getState());
  if (getIsVenueCommunityEnabled(getState())) {
    await dispatch(togglePeople({ eventId, isHidden: true }));
    return;
  }
  dispatch({ type: types.EVENT_LEAVE_COMMUNITY_START });
  try {
    await leaveEventCommunity(eventId);
    dispatch({ type: types.EVENT_LEAVE_COMMUNITY_ONLINE });
  } catch (error) {
    dispatch({ type: types.EVENT_LEAVE_COMMUNITY_ERROR });
    onError({ error });
  }
};

/** Says what the person would miss, before they leave. */
export const openLeaveCommunityDialog = (): AsyncAction => (dispatch) => {
  // Staying is the accept button and leaving the decline button, so accepting and pressing outside
  // both merely close.
  const close = () => dispatch(closePopup());
  dispatch(
    openPopup({
      type: 'prompt',
      withClose: true,
      useDefaultColors: false,
      title: `${community.leaveCommunity1} ${community.leaveCommunity2}`,
      message: community.leaveCommunityWarning,
      acceptBtnTxt: community.stay,
      onAccept: close,
      onPressOut: close,
      cancelBtnTxt: community.leave,
      // The popup stays open until leaving has ended. The classic way catches its own failure, so
      // the popup closes after a refused request too.
      onDecline: () => dispatch(leaveCommunity()).then(close),
    }),
  );
};
