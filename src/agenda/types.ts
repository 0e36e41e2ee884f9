import type {
  Location,
  Session,
  Speaker,
  Sublocation,
  Tag,
  VirtualSession,
} from '@/api/records/agenda';
import type { Event } from '@/api/records/events';
import type { Ticket } from '@/api/records/tickets';
import type {
  MAX_LIMIT_REACHED,
  OVERLAPPING,
  playbackTypes,
  REGISTRATION_FULL,
} from '@/foundation/constants';
import type { SessionTimeTexts } from '@/foundation/time/sessionTimes';

export type { Speaker };

/** When a session really takes place, in milliseconds; null before it is scheduled. */
export type AbsoluteTimes = { absoluteStartTime: number | null; absoluteEndTime: number | null };

/** Why no seat can be saved. Empty where one can, false where the event has no seats to save. */
export type DisableType =
  typeof MAX_LIMIT_REACHED | typeof REGISTRATION_FULL | typeof OVERLAPPING | '' | false;

/** What a session is to this person. */
export type OwnPart = {
  isLikedByUser: boolean;
  /** It has their heart. */
  isAddedToSchedule: boolean;
  /** One of the selected tickets has a seat. */
  isRegistered: boolean;
  /** One of the selected tickets may take one. */
  isRegistrable: boolean;
  disableType: DisableType;
  /** Any ticket is selected. */
  hasTickets: boolean;
};

export type SessionTimeObject = {
  /** On the event's clock; null before it is scheduled. */
  eventTime: SessionTimeTexts | null;
  /** On the device's; false where it would say the same, or nobody follows from afar. */
  localTime: SessionTimeTexts | null | false;
  sessionDuration: string | null;
  eventTimeZoneAbbreviation: string;
};

/** A session with what the app knows of its place, its times and this person's plans for it. */
export type DecoratedSession = Session &
  AbsoluteTimes &
  OwnPart & {
    /** Names, empty where there is none. */
    location: { location: string; sublocation: string };
    speakersList: Speaker[];
    sessionTimeObject: SessionTimeObject;
    /** Its days are called by names, not dates. */
    isLabelsEnabled: boolean;
    /** Stands where the times of others do. */
    notScheduledLabel: string;
  };

/** What the agenda asks of its event. */
export type AgendaEvent = Pick<
  Event,
  'timezone' | 'attendanceType' | 'startTimestamp' | 'endTimestamp'
>;

export type AgendaSection = { title: string; data: Session[] };

/** One button of the days menu. The first one is for all days. */
export type AgendaDay = {
  dateText: string;
  dateTextfull: string;
  /** A day stamp; 0 for all of several days. */
  dateTimeStamp: number;
  sessions: AgendaSection[];
};

/** Where a session stands in the list of one day. */
export type ListedSession = AbsoluteTimes & { id: number; indexInFlatList: number };

/** A ticket with the name of the person it is for. */
export type OwnedTicket = Ticket & {
  ownerFirstName: string;
  ownerLastName: string;
  /** Seats are saved for it. */
  selected: boolean;
};

/** A selected ticket, and whether it can take a seat in one session. */
export type SeatTicket = Omit<OwnedTicket, 'selected'> & {
  registered: boolean;
  registrable: boolean;
  registrationFull: boolean;
  overlapping: boolean;
  registrationsMaxLimitReached: boolean;
  hasError: boolean;
};

export type ChosenSublocation = Sublocation & {
  /** The name of its location. */
  mainLocation: string;
};

/** What was chosen, and the minutes of the day between which sessions start. */
export type AgendaFilter = {
  speakers: Speaker[];
  filters: Tag[];
  locations: Location[];
  sublocations: ChosenSublocation[];
  time: [number, number];
};

/** A location on the filter screen. */
export type FilterLocation = Omit<Location, 'sublocations'> & { sublocations: ChosenSublocation[] };

/** What a section of the filter screen offers. Its name is the organiser's: it tells nothing. */
export type FilterOffer =
  | { kind: 'time' }
  | { kind: 'tags'; tags: Tag[] }
  | { kind: 'locations'; locations: FilterLocation[] };
export type FilterSection = { name: string; data: [FilterOffer] };

/** One edit of a filter: another time, or one more or less of the rest. */
export type FilterChange =
  | { type: 'time'; value: AgendaFilter['time'] }
  | {
      [Type in Exclude<keyof AgendaFilter, 'time'>]: {
        type: Type;
        value: AgendaFilter[Type][number];
        isAdd: boolean;
      };
    }[Exclude<keyof AgendaFilter, 'time'>];

/** One choice of the filter, as a chip says it. */
export type FilterChip =
  | { type: 'time'; id: 'time'; name: string }
  | { type: Exclude<keyof AgendaFilter, 'time'>; id: number; name: string; fullName?: string };

/** The video of the current session. Its address carries the person's sign-in: never stored. */
export type VirtualSessionData = {
  videoSolutionNotImplemented: boolean;
  sessionId: number | null;
  virtualData: VirtualSession | null;
  virtualUrl: string | null;
  playbackType: (typeof playbackTypes)[keyof typeof playbackTypes];
};

/** In place of the video, where it could not be had. */
export type VirtualSessionFailure = { sessionId: number; error: unknown };
