import type { SessionTimeTexts } from '@/foundation/time/sessionTimes';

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
  locationId?: number;
  sublocationId?: number;
  enableVirtualSession?: boolean;
  enableRecordingSession?: boolean;
  recordingSession?: { recordingIsReady?: boolean; broadcastRecording?: boolean };
  /** This person's, as of the last answer. A heart pressed since is among the markers. */
  isRegistered?: boolean;
  isAddedToSchedule?: boolean;
};

/** When a session really takes place, in milliseconds; null before it is scheduled. */
export type AbsoluteTimes = { absoluteStartTime: number | null; absoluteEndTime: number | null };

/** A session with what the app knows of its place, its times and this person's plans for it. */
export type DecoratedSession = Session &
  AbsoluteTimes & {
    /** Names, empty where there is none. */
    location: { location: string; sublocation: string };
    isAddedToSchedule: boolean;
    sessionTimeObject: {
      /** On the event's clock; null before it is scheduled. */
      eventTime: SessionTimeTexts | null;
      eventTimeZoneAbbreviation: string;
    };
  };

type Named = { id: number; name: string };

export type AgendaSettings = {
  locations: (Named & { sublocations?: Named[] })[];
  filters: unknown[];
  /** The agenda's first and last day, as day stamps. */
  startDate?: number;
  endDate?: number;
};

export type Speaker = { id: number; firstname?: string; lastname?: string };

export type Ticket = {
  /** The ticket number. */
  id: number | string;
  ticketName?: string;
  eventId?: number;
  personId?: number;
  /** Hundredths of the currency. */
  charge?: number | string;
  currencySymbol?: string;
  /** Answers of the registration form. */
  formFields?: { attributeKey: string; values?: unknown }[];
  formSubmission?: { entities?: { systemFieldType?: string; submissionValues?: string[] }[] };
};

/** A ticket with the name of the person it is for. */
export type OwnedTicket = Ticket & {
  ownerFirstName?: string;
  ownerLastName?: string;
  /** Seats are saved for it. */
  selected: boolean;
};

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
