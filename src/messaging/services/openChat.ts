import { getCurrentEventGroupId } from '@/api/credentials';
import { fetchSingleAttendeeRequest, getAttendeeByEmail } from '@/api/endpoints/community';
import type { ChatPerson } from '@/chatModule/types';
import {
  eventIdSelector,
  getEvent,
  getIsVenueCommunityEnabled,
} from '@/foundation/event/selectors';
import { featureFlagKeys, getFeatureFlagFromStore } from '@/foundation/flags/featureFlags';
import type { RootNavigation } from '@/foundation/navigation/types';
import { SET_CHAT_TITLE } from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { getThemeSelector } from '@/foundation/theme/useTheme';
import { showToast } from '@/foundation/toast';
import { initChatManager, openChatScreen, openChats } from '@/messaging/services/chatManager';
import type { ChatPartner } from '@/messaging/types';

const supportAddress = (state: RootState) => getEvent(state).supportEmail;

/** What the chat's screens are told of the open event, and of how the app looks. */
export const chatOptions = (state: RootState) => ({
  eventId: eventIdSelector(state),
  colorsPaletteMap: getThemeSelector(state).colors,
  meetingsEnabled: Boolean(getFeatureFlagFromStore(state, featureFlagKeys.hasMeetingsEnabled)),
});

/** Starts the chat of an open event with a venue ahead, so that it opens at once. */
export const initializeChatManager = (): AsyncAction<void> => (_dispatch, getState) => {
  const state = getState();
  const eventIdInt = eventIdSelector(state);
  const { id: userId } = state.userProfile.person;
  if (!eventIdInt || !userId || !getIsVenueCommunityEnabled(state)) return;
  initChatManager({ eventIdInt, userId, emailAddress: supportAddress(state) });
};

/**
 * Opens the chat with somebody at the open event, which has a venue. Who comes from a meeting can
 * propose another one there.
 */
export const openVenueChat =
  (user: ChatPerson, meetingsEnabled = true): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const state = getState();
    const { id: userProfileId } = state.userProfile.person;
    if (!userProfileId) return;
    const options = { ...chatOptions(state), meetingsEnabled };
    await openChatScreen({ ...options, user, userProfileId, emailAddress: supportAddress(state) });
  };

/** Opens the person's chats at the open event, which has a venue. */
export const openVenueChats = (): AsyncAction<Promise<void>> => async (_dispatch, getState) => {
  const state = getState();
  const { id: userId } = state.userProfile.person;
  const options = chatOptions(state);
  if (!options.eventId || !userId) return;
  await openChats({ ...options, userId, emailAddress: supportAddress(state) });
};

/** Opens the chat with somebody at the open event, of the kind that the event has. */
export const openChatWith =
  (
    partner: ChatPartner & { targetId: number },
    navigation: RootNavigation,
  ): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { targetId } = partner;
    if (getIsVenueCommunityEnabled(getState())) {
      const user = { ...partner, id: targetId, userProfileId: targetId };
      return dispatch(openVenueChat(user, chatOptions(getState()).meetingsEnabled));
    }
    const eventGroupId = await getCurrentEventGroupId();
    dispatch({ type: SET_CHAT_TITLE, payload: partner });
    const eventId = eventIdSelector(getState());
    navigation.navigate('Chat', { eventGroupId, eventId, targetId });
  };

/** The same by their e-mail address, if they can be written to. */
export const openChat =
  (accountEmail: string, navigation: RootNavigation): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    const person = await getAttendeeByEmail(eventId, accountEmail);
    const targetId = person?.userProfileId;
    if (!targetId) {
      showToast(errors.attendeeNotFound);
      return;
    }
    const isClassic = !getIsVenueCommunityEnabled(getState());
    if (isClassic && !(await fetchSingleAttendeeRequest(eventId, targetId))) {
      showToast(errors.attendeeNotInCommunity);
      return;
    }
    await dispatch(openChatWith({ ...person, targetId }, navigation));
  };
