/*
 * Loads the chats whenever the inbox is focused and connected, and uses the result to find the
 * conversation of a tapped push. A found chat is opened by the same callback that the inbox offers
 * for a press. Losing focus clears the search term and the deep link data, so both last for one
 * visit.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { ChatMessage } from '@/api/records/messages';
import { networkValidator } from '@/foundation/connection/connectivity';
import { PUSH_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { HIDE_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { isSameId } from '@/foundation/utilities/isSameId';
import { getChats, setChatTitle, updateSearchTerm } from '@/messaging/actions';

/** Opens a conversation of the inbox. */
export function useOpenConversation() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const eventId = useStoreSelector(eventIdSelector);
  return useCallback(
    ({ userProfile }: ChatMessage) => {
      // A chat without a profile has nobody to lead to, so opening it does nothing.
      if (!userProfile) return;
      const { id: targetId, firstName, lastName, photoUrl, title, company } = userProfile;
      // Dispatched before navigating, so that the title is on its way to the store before the Chat
      // screen is asked for.
      dispatch(setChatTitle({ targetId, firstName, lastName, photoUrl, title, company }));
      navigation.navigate('Chat', { eventId, targetId });
    },
    [dispatch, navigation, eventId],
  );
}

/**
 * The person may stand on either side of the latest message: with source 7 and target 12, both 7
 * and 12 match. An undefined person matches no chat.
 */
const isWith = ({ sourceId, targetId }: ChatMessage, person?: number) =>
  person !== undefined && [sourceId, targetId].some((id) => isSameId(id, person));

/** Keeps the inbox fresh, and goes on to the conversation that a tapped push is about. */
export function useInbox() {
  const dispatch = useStoreDispatch();
  const isFocused = useIsFocused();
  const push = useStoreSelector(getDeepLinkData);
  const eventId = useStoreSelector(eventIdSelector);
  const { isConnected } = useIsConnected();
  const open = useOpenConversation();

  useEffect(() => {
    if (!isFocused) return;
    // Runs on losing focus and on unmounting, but also when the event changes while the inbox is
    // focused; it then still uses the earlier event's id.
    return () => {
      dispatch(updateSearchTerm(''));
      dispatch(clearDeepLinkData(PUSH_DEEP_LINK, eventId));
    };
  }, [dispatch, isFocused, eventId]);

  useEffect(() => {
    if (!isFocused || !isConnected) return;
    // Belongs to this run of the effect. The cleanup sets it to false, so a load that ends after
    // the person has left, or after a newer push, does not navigate.
    let isHere = true;
    async function load() {
      if (!(await networkValidator())) return;
      const chats = await dispatch(getChats());
      if (push && isSameId(push.eventId, eventId)) {
        const about = chats?.find((chat) => isWith(chat, push.targetId));
        if (about && isHere) open(about);
        // Dispatched whether or not the conversation was found or opened, so that the loader does
        // not stay over the app. A push for another event does not get here.
        dispatch({ type: HIDE_OVER_APP_LOADER });
      }
      trackPageView(trackingActions.viewInbox, trackingTypes.inbox);
    }
    load().catch((error) => {
      dispatch(clearDeepLinkData(PUSH_DEEP_LINK, eventId));
      onError({ error });
    });
    return () => {
      isHere = false;
    };
  }, [dispatch, isFocused, isConnected, push, eventId, open]);

  // Asks again when the app becomes active, without looking at `isFocused` or at the push.
  useOnActiveAppCallback(() => dispatch(getChats()));
}
