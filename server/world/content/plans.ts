/** How the content files are written. The builders turn these plans into the platform's records. */

import type { EventTab } from '../records';

export type Place = {
  city: string;
  country: string;
  timezone: string;
  /** Name of the venue. */
  venue: string;
  street: string;
  latitude: number;
  longitude: number;
};

export type EventPlan = {
  id: number;
  groupId: number;
  /** `{year}` becomes the year of the first day. */
  name: string;
  description: string;
  /** Files in `content/`: speakers, days, partners. */
  files: string[];
  /** Days from today to the first day. */
  startsIn: number;
  days: number;
  place: Place;
  attendanceType: 'IN_PERSON' | 'HYBRID' | 'VIRTUAL';
  /** Shown in place of the dates. */
  datesPlaceholder?: string;
  privacy: 'PUBLIC' | 'PRIVATE';
  communityCode?: string;
  openToEverybody?: boolean;
  /** What sessions can be about, each with the colour of its mark. */
  themes: Record<string, string>;
  /** What partners can be tagged with. */
  partnerThemes: string[];
  /** The days carry their titles from the content file, not their dates. */
  dayTitles?: boolean;
  tabs: [type: EventTab['type'], name: string][];
  /** Also the account on X. Longer than one can be there, so that it is nobody’s. */
  hashtag?: string;
  /** The venue platform, with its own way to list people. */
  venuePlatform?: boolean;
  flags?: Record<string, boolean | string>;
  /** How many people come, and how many of them are in the community. */
  attendees: number;
  members: number;
  /** Of the people in `guests.md`: who comes and is in the community, and who is new here. */
  guests: string[];
  newcomers?: string[];
  /** A floor plan is drawn for this event. */
  hasMap?: boolean;
  /** Things to open from the home: a name, and which poster of the event it shows. */
  buttons?: [name: string, poster: string][];
};

export type PollPlan = {
  name: string;
  /** `scheduled` opens by itself after the event's last day; `not started` waits for a hand. */
  state: 'open' | 'closed' | 'scheduled' | 'not started';
  /** Anna has voted. */
  voted?: boolean;
  showResults?: boolean;
  percent?: boolean;
  membersOnly?: boolean;
  partner?: string;
  session?: string;
  questions: {
    text: string;
    /** How many people took each choice. */
    choices?: Record<string, number>;
    /** Answers in words, to a question without choices. */
    answers?: string[];
  }[];
};

export type ConversationPlan = {
  between: [string, string];
  lines: [minutesAgo: number, who: string, text: string][];
  /** How many of the last lines wait to be read. */
  unread?: number;
};

export type UpdatePlan = { ago: number; text: string };

export type MeetingPlan = {
  people: [host: string, guest: string];
  /** Days after today, or after the first day of an event to come, and the time on its clock. */
  day: number;
  at: string;
  state: 'PENDING' | 'SCHEDULED' | 'CANCELLED';
  place: string;
  intro: string;
};

export type QuestionPlan = {
  session: string;
  by: string;
  text: string;
  votes: number;
  anonymous?: boolean;
};

type ChatLine = [who: string, text: string];
/** Each line with what others answered to it. Besides the guests, the session's speakers write. */
export type ChatPlan = {
  session: string;
  lines: [line: ChatLine, ...answers: ChatLine[]][];
};
