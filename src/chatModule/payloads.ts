/*
 * Lists what the chat's store actions carry; forgetting a message takes only its id.
 */
import type { ChatHistory, UnsentMessage } from '@/chatModule/records';

export type ChatModulePayloads = {
  KEEP_CHAT_DRAFT: { key: string; text: string };
  KEEP_UNSENT_MESSAGE: UnsentMessage;
  FORGET_UNSENT_MESSAGE: UnsentMessage['id'];
  KEEP_CHAT_HISTORY: ChatHistory;
};
