import { getCurrentEventGroupId } from '@/api/credentials';
import { findPersonByEmail, getCommunityMember } from '@/api/endpoints/community';
import { eventIdSelector, getIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import type { RootNavigation } from '@/foundation/navigation/types';
import { SET_CHAT_TITLE } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import type { ChatPartner } from '@/messaging/types';

/** Opens the chat with somebody at the open event. */
export const openChatWith =
  (
    partner: ChatPartner & { targetId: number },
    navigation: RootNavigation,
  ): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const eventGroupId = await getCurrentEventGroupId();
    dispatch({ type: SET_CHAT_TITLE, payload: partner });
    const eventId = eventIdSelector(getState());
    navigation.navigate('Chat', { eventGroupId, eventId, targetId: partner.targetId });
  };

/** The same by their e-mail address, if they can be written to. */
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
    const isClassic = !getIsVenueCommunityEnabled(getState());
    if (isClassic && !(await getCommunityMember(eventId, targetId))) {
      showToast(errors.attendeeNotInCommunity);
      return;
    }
    await dispatch(openChatWith({ ...person, targetId }, navigation));
  };
