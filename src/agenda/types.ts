/** One session of the agenda as the server sends it. */
export type Session = {
  id: number;
  title?: string;
  /** Midnight UTC of the calendar day on the event's wall clock, in milliseconds. */
  startDate?: number;
  endDate?: number;
  /** Minutes after that midnight. */
  startMinute?: number;
  endMinute?: number;
};

/** A session with what the app knows of this person's plans for it. */
export type DecoratedSession = Session & { isAddedToSchedule: boolean };

export type Speaker = { id: number; firstname?: string; lastname?: string };

export type Ticket = { id: number | string };

/** What a person marked: a favourite session, a liked speaker. */
export type EventMarker = {
  eventId: number;
  markerType: string;
  entity: string;
  entityId: number;
};

export type MarkerRequest = EventMarker & { removeMarker: boolean };

/** Lists of the chosen records, and the minutes of the day between which sessions start. */
export type AgendaFilter = {
  speakers: unknown[];
  filters: unknown[];
  locations: unknown[];
  sublocations: unknown[];
  time: number[];
};

/** The video of the current session. Its address carries the person's sign-in: never stored. */
export type VirtualSessionData = {
  videoSolutionNotImplemented: boolean;
  sessionId: number | null;
  virtualData: unknown;
  virtualUrl: string | null;
  playbackType: string;
};
