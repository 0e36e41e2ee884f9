import type { ChatMessage } from '@/api/records/messages';

/** What the person has just written, until the server lists it. */
export type OwnMessage = Pick<ChatMessage, 'sourceId' | 'targetId' | 'text'> & {
  id?: undefined;
  read?: undefined;
  /** Milliseconds since the epoch. Tells it from the others. */
  created: number;
  state?: 'sending' | 'sent' | 'notSent';
};

export type ConversationMessage = ChatMessage | OwnMessage;

/** The person at the other end of a chat. */
export type ChatPartner = {
  targetId?: number;
  firstName?: string;
  lastName?: string;
  photoUrl?: string;
  title?: string;
  company?: string;
};
