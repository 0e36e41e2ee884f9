/**
 * The demo world: everything the platform knows, as plain data that `structuredClone` can copy.
 * `records.ts` holds what travels to the app, field by field. This file holds how it is kept.
 *
 * People have one id everywhere: profiles, tickets, messages, meetings, votes.
 */
import type {
  AccountProfile,
  Activity,
  AgendaSettings,
  AttributeDefinition,
  ChatMessage,
  Event,
  EventTab,
  EventUpdate,
  GroupSettings,
  HomeCard,
  LogRecord,
  Marker,
  Meeting,
  MeetingLocation,
  MeetingSettings,
  Partner,
  PeopleProfile,
  Poll,
  Question,
  QuestionRules,
  Rating,
  RegistrationLabels,
  Session,
  Speaker,
  TagGroup,
  Ticket,
  UserSettings,
  VenueConfig,
  VersionInfo,
  VideoRecord,
} from './records';

export type World = {
  /** The moment that all dates of this world were counted from. */
  createdAt: number;
  /** Where pictures and pages are served: `http://localhost:8080`, without a slash at the end. */
  address: string;
  version: VersionInfo;
  /** For all events. The flags of an event (`events[e].flags`) win. */
  flags: Flags;

  groups: Record<number, GroupSettings>;
  events: Record<number, EventWorld>;
  people: Record<number, Person>;
  /** By e-mail address in lower case. An address that is missing here is not registered. */
  logins: Record<string, Login>;

  sessions: Record<number, SessionRecord>;
  tickets: Record<number, TicketRecord>;
  polls: Record<number, PollRecord>;
  meetings: Record<number, MeetingRecord>;
  /** Oldest first. `read` is about the person it went to. */
  messages: StoredMessage[];
  /** Oldest first. */
  updates: StoredUpdate[];
  /** Of the chat service, by id. */
  channels: Record<string, ChatChannel>;

  /** The next free id for whatever is created while the platform runs. */
  nextId: number;

  // What the running platform collects: empty in a new world.
  devices: Device[];
  mails: Mail[];
  log: LogRecord[];
  activities: (Activity & { personId: number })[];
  /** Uploaded pictures by path. */
  uploads: Record<string, { type: string; body: Uint8Array }>;
};

export type Flags = Record<string, boolean | string>;

// ---- People ----------------------------------------------------------------------------------

export type Person = {
  account: AccountProfile;
  settings: UserSettings;
  /** Event groups that list this person. */
  groupIds: number[];
  /** Groups that answer the first `attachToEventGroup` with the status "generated". */
  newInGroups: number[];
  markers: Marker[];
  /** By session id. */
  ratings: Record<number, Rating>;
};

export type Login = {
  personId: number;
  /**
   * - `mail`: the usual way, by the link in the confirmation mail.
   * - `ticket`: the mail never arrives; only e-mail and ticket number together let this person in.
   * - `unassigned`: bought tickets and assigned none: the registration check is answered 400.
   */
  way: 'mail' | 'ticket' | 'unassigned';
};

// ---- An event and what belongs to it alone ---------------------------------------------------

export type EventWorld = {
  event: Event;
  groupId: number;
  /** false: every call of the event answers that it is not published. */
  published: boolean;
  tabs: EventTab[];
  /** Empty: the app's built-in order. */
  cards: HomeCard[];
  /** null: the event has no venue platform. */
  venue: VenueConfig | null;
  flags: Flags;

  /** People who have this event in their lists. */
  attendees: number[];
  community: Community;
  /** One record behind all profiles of a person in this event, by person id. */
  profiles: Record<number, PeopleProfile>;
  attributes: AttributeDefinition[];

  /** In agenda order: by day, start, end, place; sessions without dates last. */
  sessionIds: number[];
  agenda: AgendaSettings;
  registrationLabels: RegistrationLabels;
  /** Seats can be saved in the app. */
  registrationAllowed: boolean;

  speakers: Speaker[];
  /** Speakers in the order of the speakers tab. One that is missing here is not listed there. */
  speakerOrder: number[];
  /** Likes of people who are not in this world, by id. Add the likes of `Person.markers`. */
  likes: { sessions: Record<number, number>; speakers: Record<number, number> };

  /** Sponsors and exhibitors (`partner-type`), by position. */
  partners: Partner[];
  partnerTags: Record<number, TagGroup[]>;

  meetingLocations: MeetingLocation[];
  /** By person id. Who is missing here has `defaultMeetingSettings`. */
  meetingSettings: Record<number, MeetingSettings>;
  defaultMeetingSettings: MeetingSettings;
};

/** The classic community. Venue people and matchmaking go by `isHidden` of the profile instead. */
export type Community = {
  /** Needed to join a private event's community. */
  code: string | null;
  members: number[];
  /** People who asked the organiser to be let in. */
  requests: number[];
  /** Who viewed a person's profile, newest first. */
  viewers: Record<number, number[]>;
  /** Whom a person marked as a lead. */
  leads: Record<number, number[]>;
};

// ---- Records with an id of their own ---------------------------------------------------------

export type SessionRecord = {
  eventId: number;
  /** `isRegistered` and `isAddedToSchedule` are the caller's own: the routes fill them in. */
  session: Session;
  /** null: no limit. `session.registrationFull` is true exactly at 0. */
  seatsLeft: number | null;
  /** null: the session has no live video. */
  video: VideoRecord | null;
  recording: VideoRecord | null;
  /** The 400 text that refuses the video, such as `TICKET_TYPE`. */
  videoRefusal: string | null;
  questions: SessionQuestion[];
  questionRules: QuestionRules;
};

/** Oldest first. */
export type SessionQuestion = {
  id: string;
  personId: number;
  text: string;
  created: number;
  status: Question['status'];
  anonymous: boolean;
  /** Votes of people who are not in this world; add `votedBy`. */
  votes: number;
  votedBy: number[];
};

/** A channel of the chat service. */
export type ChatChannel = {
  id: string;
  type: 'private' | 'session';
  eventId: number;
  /** The two people of a private channel. One of a session is for everybody at the event. */
  members: number[];
  /** Logins that hear what is new in a session's channel, by when they were issued. */
  watchers: number[];
  /** Oldest first. */
  messages: ChannelMessage[];
  /** How many of the messages were there when a person last read them, by person id. */
  read: Record<number, number>;
};

export type ChannelMessage = {
  /** Made by the app that sent it. */
  id: string;
  from: number;
  text: string;
  created: number;
  /** The message in whose thread it stands. */
  parentId?: string;
};

export type TicketRecord = {
  ticket: Ticket;
  /** Sessions with a seat for this ticket. */
  seats: number[];
  /** How many seats it may take; null: any number. */
  maxSeats: number | null;
  /** Sessions with seats that are not for this ticket. Clashes follow from the sessions' times. */
  refusedSessions: number[];
};

export type PollRecord = {
  eventId: number;
  /** null: a poll of the whole event, in the polls tab. */
  sessionId: number | null;
  poll: Omit<Poll, 'voted'>;
  resultType: 'PERCENT' | 'COUNT';
  /** All votes together, by question id. Add each new vote here. */
  results: Record<number, { counts: Record<number, number>; texts: string[] }>;
  /** People of this world who voted. */
  voters: number[];
};

export type MeetingRecord = { eventId: number; meeting: Meeting };

export type StoredMessage = Omit<ChatMessage, 'userProfile'>;

export type StoredUpdate = Omit<EventUpdate, 'read'> & {
  /** null: for everybody at the event. */
  to: number | null;
  readBy: number[];
};

// ---- Sign-in ---------------------------------------------------------------------------------

export type Device = {
  /** As the app sends it: device name. */
  name: string;
  email: string;
  /** The secret given at registration; the device grant has to bring the same. */
  secret: string;
  confirmed: boolean;
  pushId: string | null;
};

export type Mail = {
  address: string;
  /** The name of the device that waits for the confirmation. */
  device: string;
  token: string;
  created: number;
  /** The confirmation link for a phone, and the same for a browser. */
  appLink: string;
  webLink: string;
};
