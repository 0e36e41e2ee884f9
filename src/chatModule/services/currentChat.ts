import { chatEvents } from '@/chatModule/events';
import { createCell } from '@/chatModule/services/cell';
import { EventChat } from '@/chatModule/services/eventChat';
import { eventIdSelector, getCurrentEventId } from '@/foundation/event/selectors';
import { KEEP_CHAT_HISTORY } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { RootState } from '@/foundation/store/types';
import { getChatUser } from '@/messaging/selectors';

/** Milliseconds in which changes gather before the device keeps them. */
const GATHERING = 2000;

/** The one that has started last, if any has. */
export const currentChat = createCell<EventChat | undefined>(undefined);
let latest: { owner: string; chat: Promise<EventChat> } | undefined;

const ownerOf = (eventId: number | string, userId?: number | string) => `${eventId}/${userId}`;

/** Whose chat it is that the open event shows. */
export const getChatOwner = (state: RootState) =>
  ownerOf(eventIdSelector(state), state.userProfile.person.id);

/** The chat of a person at an event. It starts with the first call, and anew after a failure. */
export function openChat(eventId: number | string, userId?: number | string): Promise<EventChat> {
  const owner = ownerOf(eventId, userId);
  if (latest?.owner === owner) return latest.chat;
  const chat = startChat(owner, Number(eventId));
  latest = { owner, chat };
  chat.catch(() => {
    if (latest?.chat === chat) latest = undefined;
  });
  return chat;
}

/** That of the open event. */
export async function openOwnChat() {
  const state = getStore()?.getState();
  if (!state) throw new Error('There is no store yet');
  return openChat(eventIdSelector(state), state.userProfile.person.id);
}

async function startChat(owner: string, eventId: number) {
  currentChat.get()?.rest();
  currentChat.set(undefined);
  const state = getStore()?.getState();
  const held = state?.chatHistory;
  const login = (state && getChatUser(state, eventId)) ?? null;
  const unseen = { owner, login, conversations: [], messages: {} };
  const chat = new EventChat(owner, eventId, held?.owner === owner ? held : unseen);
  await chat.start();
  if (latest?.owner !== owner) {
    chat.rest();
    if (latest) return latest.chat; // that of another event was opened meanwhile
    throw new Error('No chat is open any more');
  }
  currentChat.set(chat);
  chat.conversations.all.follow(tellUnread);
  chat.conversations.all.follow(keepSoon);
  keepSoon();
  restWithoutEvent(chat);
  return chat;
}

let toldUnread = false;

function tellUnread() {
  const unreadConversations = currentChat.get()?.conversations.hasUnread() ?? false;
  if (unreadConversations === toldUnread) return;
  toldUnread = unreadConversations;
  chatEvents.emit('UNREAD_CONVERSATIONS', { unreadConversations });
}
currentChat.follow(tellUnread);

const isOpen = ({ eventId }: EventChat) => {
  const state = getStore()?.getState();
  return state !== undefined && getCurrentEventId(state) === eventId;
};

/** Who has left the event, or signed out, hears nothing from there until they are back. */
function restWithoutEvent(chat: EventChat) {
  let wasOpen = true;
  const stop = getStore()?.subscribe(() => {
    if (chat !== currentChat.get()) stop?.();
    else if (isOpen(chat) !== wasOpen) {
      wasOpen = !wasOpen;
      if (wasOpen) chat.listen();
      else chat.rest();
    }
  });
}

let isGathering = false;

/** Leaves on the device what the chat shows now. */
export function keepSoon() {
  if (isGathering) return;
  isGathering = true;
  setTimeout(() => {
    isGathering = false;
    const chat = currentChat.get();
    if (!chat || !isOpen(chat)) return;
    getStore()?.dispatch({ type: KEEP_CHAT_HISTORY, payload: chat.history() });
  }, GATHERING);
}
