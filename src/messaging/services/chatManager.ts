import { Platform } from 'react-native';
import { getCurrentLogin } from '@/api/credentials';
import { ChatManagerNativeModule, chatManagerEvents } from '@/chatModule/actions';
import type { ChatPerson, ColorsPaletteMap } from '@/chatModule/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { onError } from '@/foundation/errors/onError';
import { errors, login } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import type { Subscription } from '@/foundation/utilities/createEmitter';

/** How far the chat of events with a venue has started, and for whom. */
export type ChatManagerStatus = {
  status: 'IDLE' | 'STARTING' | 'STARTED' | 'FAILED_TO_START';
  eventId?: number;
  /** The signed-in person's. */
  userId?: number;
};

type StartRequest = {
  eventIdInt: number;
  userId: number;
  /** Of the event's support. */
  emailAddress?: string;
  /** Told once whether the chat can be used, before the caller goes on. */
  callback?: (isReady: boolean) => void;
};

/** What the chat's screens are told of the event. */
type ScreenOptions = {
  eventId: number;
  colorsPaletteMap: ColorsPaletteMap;
  /** Whether the chat offers to propose a meeting. */
  meetingsEnabled: boolean;
};

let manager: ChatManagerStatus = { status: 'IDLE' };
let waiting: ((manager: ChatManagerStatus) => void)[] = [];
let startAnswer: Subscription | undefined;
let lastListRequest: object | undefined;

function become(next: ChatManagerStatus) {
  manager = next;
  const released = waiting;
  waiting = [];
  for (const tell of released) tell(next);
}

async function start(eventId: number, userId: number, emailAddress: string) {
  const starting: ChatManagerStatus = { status: 'STARTING', eventId, userId };
  startAnswer?.remove();
  become(starting); // whoever waited for another event's chat goes on without it

  const tokens = await getCurrentLogin().catch(() => undefined); // it has reported that itself
  if (manager !== starting) return;
  if (!tokens?.refresh_token) return become({ ...starting, status: 'FAILED_TO_START' });

  startAnswer = chatManagerEvents.addListener('CHAT_INIT', ({ chatInit }) => {
    if (!chatInit) onError({ error: new Error(`Chat init failed: ${chatInit}`) });
    become({ ...starting, status: chatInit ? 'STARTED' : 'FAILED_TO_START' });
  });
  ChatManagerNativeModule.initChatManager(
    tokens.refresh_token,
    tokens.access_token,
    Platform.OS === 'ios' ? eventId : String(eventId),
    emailAddress,
    String(userId),
  );
}

/** Starts the chat for an event and a person, unless it has started or is about to. */
export async function initChatManager({
  eventIdInt,
  userId,
  emailAddress = login.supportEmail,
  callback,
}: StartRequest): Promise<ChatManagerStatus> {
  const isSame = manager.eventId === eventIdInt && manager.userId === userId;
  if (!isSame || manager.status === 'FAILED_TO_START') start(eventIdInt, userId, emailAddress);
  const answer =
    manager.status === 'STARTED'
      ? manager
      : await new Promise<ChatManagerStatus>((resolve) => waiting.push(resolve));
  callback?.(answer.status === 'STARTED');
  return answer;
}

/** For somebody who has pressed a button and waits. */
export async function canOpenChat(request: StartRequest) {
  const { status } = await initChatManager(request);
  if (status === 'FAILED_TO_START') {
    showToast((await networkValidator()) ? errors.generalError : errors.noConnection);
  }
  return status === 'STARTED';
}

/** Opens the chat with somebody. `userProfileId` is the signed-in person's. */
export async function openChatScreen({
  eventId,
  user,
  userProfileId,
  colorsPaletteMap,
  emailAddress,
  meetingsEnabled,
}: ScreenOptions & { user: ChatPerson; userProfileId: number; emailAddress?: string }) {
  if (!(await canOpenChat({ eventIdInt: eventId, userId: userProfileId, emailAddress }))) return;
  ChatManagerNativeModule.openChatScreen(user, colorsPaletteMap, String(eventId), meetingsEnabled);
}

/** Opens the person's conversations, or the people at the event if there are none yet. */
export async function openChats({
  eventId,
  userId,
  colorsPaletteMap,
  emailAddress,
  meetingsEnabled,
}: ScreenOptions & { userId: number; emailAddress?: string }) {
  if (!(await canOpenChat({ eventIdInt: eventId, userId, emailAddress }))) return;
  const request = {};
  lastListRequest = request;
  const hasChannels = await new Promise<boolean>((resolve) => {
    const answer = chatManagerEvents.addListener('HAS_CHANNELS', (found) => {
      answer.remove();
      resolve(found.hasChannels);
    });
    ChatManagerNativeModule.hasChannels();
  });
  if (lastListRequest !== request) return; // the later one opens them
  if (hasChannels) ChatManagerNativeModule.openChatListScreen(colorsPaletteMap, meetingsEnabled);
  else {
    ChatManagerNativeModule.openAttendeesScreen(colorsPaletteMap, String(eventId), meetingsEnabled);
  }
}

/** Opens the conversation that a push is about. The chat has to be started. */
export const openChatFromPush = ({
  channelId,
  colorsPaletteMap,
  eventId,
  meetingsEnabled,
}: ScreenOptions & { channelId: string }) =>
  ChatManagerNativeModule.openChatScreenWith(
    channelId,
    colorsPaletteMap,
    String(eventId),
    meetingsEnabled,
  );
