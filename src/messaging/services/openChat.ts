import { findPersonByEmail, getCommunityMembers } from '@/api/endpoints/community';
import { eventIdSelector, getIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import type { RootNavigation } from '@/foundation/navigation/types';
import { SET_CHAT_TITLE } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

/** Opens the chat with somebody at the open event, if they can be written to. */
export const openChat =
  (accountEmail: string, navigation: RootNavigation): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    const person = await findPersonByEmail(eventId, accountEmail);
    const targetId = person?.userProfileId;
    if (!targetId) {
      showToast(errors.attendeeNotFound);
      return;
    }
    if (!getIsVenueCommunityEnabled(getState())) {
      const { users } = await getCommunityMembers(eventId, { count: 1, userIds: targetId });
      if (users.length === 0) {
        showToast(errors.attendeeNotInCommunity);
        return;
      }
    }
    dispatch({ type: SET_CHAT_TITLE, payload: { ...person, targetId } });
    navigation.navigate('Chat');
  };
