/** The last message of a conversation, or one of its messages. */
export type ChatMessage = {
  id?: number;
  sourceId: number;
  targetId: number;
  text: string;
  /** Milliseconds since the epoch. */
  created: number;
  read?: boolean;
};

/** The person at the other end of a chat. */
export type ChatPartner = {
  targetId?: number;
  firstName?: string;
  lastName?: string;
  photoUrl?: string;
  title?: string;
  company?: string;
};
