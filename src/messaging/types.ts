import type { ChatMessage } from '@/api/records/messages';

/** What the person wrote, until the server lists it. */
export type OwnMessage = Pick<ChatMessage, 'sourceId' | 'targetId' | 'text'> & {
  id?: undefined;
  read?: undefined;
  /** Milliseconds since the epoch. Tells it from the others. */
  created: number;
  /** When it last went out. */
  sentAt?: number;
  /** The newest message that the server listed while this one was still missing. */
  follows?: number;
  /**
   * - `notSent`: nobody said that it has arrived; perhaps only the answer was lost
   * - `returned`: it has not arrived, and stands in the input
   */
  state?: 'sending' | 'sent' | 'notSent' | 'returned';
};

export type ConversationMessage = (ChatMessage & { state?: undefined }) | OwnMessage;

/** The person at the other end of a chat. */
export type ChatPartner = {
  targetId?: number;
  firstName?: string;
  lastName?: string;
  photoUrl?: string;
  title?: string;
  company?: string;
};
