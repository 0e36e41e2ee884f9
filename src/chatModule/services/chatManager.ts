/*
 * Opens the chat's screens and starts the chat for callers elsewhere in the app. What needs the
 * chat itself awaits openChat or openOwnChat, which share one start per owner; the other methods
 * just navigate. Results are told by events after the awaited work, so a failure emits none.
 */
import { chatEvents } from '@/chatModule/events';
import { openChat, openOwnChat } from '@/chatModule/services/currentChat';
import type { ChatManager, ChatPerson } from '@/chatModule/types';
import { rootNavigation } from '@/foundation/navigation/rootNavigation';
import { STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { EventRoutes, ScreenIn } from '@/foundation/navigation/routes';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

const open = (target: ScreenIn<EventRoutes>) =>
  rootNavigation.navigate(STACKS_NAMES.selectedEvent, target);

/**
 * Takes a person in either of two spellings. Only null and undefined fall through ??, so an empty
 * firstName stays and firstname is not tried. { userProfileId: 42, id: 7 } becomes '42'.
 */
const toChatUser = (person: ChatPerson) => ({
  id: String(person.userProfileId ?? person.id),
  name: concatFirstAndLastNames(
    person.firstName ?? person.firstname,
    person.lastName ?? person.lastname,
  ),
  photoUrl: person.photoUrl ?? person.thumbnailUrl ?? '',
  title: person.title ?? '',
  company: person.company ?? '',
  isHost: false,
});

/**
 * A call that fails is answered by whoever made it. The chat asks the platform for its logins by
 * itself and is drawn in the theme: the tokens and colours that its callers have are for a native one.
 */
export const chatManager: ChatManager = {
  async initChatManager(_refreshToken, _accessToken, eventId, _emailAddress, userId) {
    await openChat(eventId, userId);
    chatEvents.emit('CHAT_INIT', { chatInit: true });
  },

  async openChatScreen(person, _colors, _eventId, meetingsEnabled) {
    const user = toChatUser(person);
    // Before the navigation, so that the screen finds this person among the conversations.
    (await openOwnChat()).conversations.meet(user);
    open({ screen: 'Conversation', params: { personId: user.id, meetingsEnabled } });
  },

  // Knows the channel alone, so the screen has to find the person.
  openChatScreenWith(channelId, _colors, _eventId, meetingsEnabled) {
    open({ screen: 'Conversation', params: { channelId, meetingsEnabled } });
  },

  async hasChannels() {
    const chat = await openOwnChat();
    const { conversations } = chat;
    // One held conversation with a message is enough for an answer; otherwise the list is asked
    // for first.
    if (!conversations.hasAny()) await chat.refreshConversations();
    // The list itself says when it can't be loaded.
    const hasChannels = conversations.hasAny() || conversations.hasFailed.get();
    chatEvents.emit('HAS_CHANNELS', { hasChannels });
  },

  openChatListScreen(_colors, meetingsEnabled) {
    open({ screen: 'ChatList', params: { meetingsEnabled } });
  },

  openAttendeesScreen(_colors, _eventId, meetingsEnabled) {
    open({ screen: 'ChatAttendees', params: { meetingsEnabled } });
  },

  async initSessionChannels(_eventId, _sessionId, channels) {
    const chat = await openOwnChat();
    await chat.followSession(channels.map(({ channelId }) => channelId));
    // Told once followSession is through, not when it begins.
    chatEvents.emit('SESSION_CHAT_CHANNELS_INIT', true);
  },

  openSessionChatScreen(channelId, title) {
    open({ screen: 'SessionChat', params: { channelId, title } });
  },

  openSessionChatThreadScreen(channelId, title, messageId) {
    open({ screen: 'SessionChatThread', params: { channelId, title, messageId } });
  },
};
