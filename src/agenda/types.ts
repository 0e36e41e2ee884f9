import type { Session } from '@/api/records/agenda';
import type { Ticket } from '@/api/records/tickets';
import type { SessionTimeTexts } from '@/foundation/time/sessionTimes';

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

export type Speaker = { id: number; firstname?: string; lastname?: string };

/** A ticket with the name of the person it is for. */
export type OwnedTicket = Ticket & {
  ownerFirstName: string;
  ownerLastName: string;
  /** Seats are saved for it. */
  selected: boolean;
};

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
