/** What a link or a tapped push said about an event that has to be entered first. */
export type DeepLinkRecord = {
  /** Texts from a link, whole numbers from a push. */
  eventGroupId?: string | number;
  eventId?: string | number;
  type?: string;
  /** From a link. */
  isAssociationPrivateEvent?: boolean;
  email?: string;
  ticketId?: string;
  /** From a push. */
  targetId?: number;
  meetingId?: number;
  meetingNotificationType?: string;
  /** Of a message in the hosted chat. */
  channelId?: string;
  /** The event has been entered. */
  goToEventSagaFinished?: true;
};

/** The pairs after the first "?" of a link, as they stand there. A repeated key has a list. */
export type DeepLinkQuery = Record<string, string | string[] | undefined>;
