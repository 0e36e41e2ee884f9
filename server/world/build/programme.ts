/*
 * Turns the cards of an event's content files into a typed programme. Speakers are read first,
 * because the reader for all other cards checks names against them. Chapters with four reserved
 * titles go to lists of their own, and every other chapter becomes a day, in the order of the
 * files. A fact that fits no known form stops the reading with an error, so a slip in the content
 * does not turn into a session with something missing.
 */
import type { EventPlan } from '../content/plans';
import { type Card, readChapters } from '../tools/cards';
import { DAY, minuteOf, wallClock } from '../tools/clock';

/** What an event's content files say, before it gets ids and dates. */
export type Programme = {
  /** Day stamp of the event's first day. */
  firstDay: number;
  speakers: SpeakerEntry[];
  days: { title: string; entries: Entry[] }[];
  unscheduled: Entry[];
  popups: Entry[];
  partners: Card[];
};

export type SpeakerEntry = {
  fullName: string;
  prefix?: string;
  firstname: string;
  lastname: string;
  portrait: string;
  countryCode: string;
  title: string;
  company: string;
  bio: string;
};

export type Entry = {
  title: string;
  text: string;
  /** Minutes of the day, or from now in a pop-up session. */
  start: number;
  minutes: number;
  place?: string;
  corner?: string;
  kind: string;
  themes: string[];
  speakers: string[];
  partner?: string;
  /**
   * `unlimited` takes registrations without a cap, a number is the seats left, and `none` means
   * nobody has to register.
   */
  seats: 'none' | 'unlimited' | 'full' | number;
  isLive: boolean;
  isRecorded: boolean;
  hasQuestions: boolean;
  hasSlides: boolean;
  hasPicture: boolean;
  isDeep: boolean;
  /** A narrower theme, where the organisers have that many. */
  subject?: string;
  /** Made up for a larger event, and numbered after all others: ids stay the same at any scale. */
  isExtra?: boolean;
};

export function readProgramme(plan: EventPlan, now: number): Programme {
  const { files, themes, place, startsIn } = plan;
  const chapters = readChapters(files);
  // A chapter that is absent gives an empty list, so an event may do without pop-ups or partners.
  const cardsOf = (title: string) => chapters.find((one) => one.title === title)?.cards ?? [];
  const speakers = cardsOf('Speakers').map(readSpeaker);
  const read = entryReader(Object.keys(themes), new Set(speakers.map(({ fullName }) => fullName)));

  // A chapter title has to match one of these exactly. Otherwise its cards are read as a day of
  // the event.
  const apart = ['Speakers', 'Partners', 'Not scheduled yet', 'Pop-up sessions'];
  return {
    firstDay: wallClock(now, place.timezone).day + startsIn * DAY,
    speakers,
    days: chapters
      .filter(({ title }) => !apart.includes(title))
      .map(({ title, cards }) => ({ title, entries: cards.map(read) })),
    unscheduled: cardsOf('Not scheduled yet').map(read),
    popups: cardsOf('Pop-up sessions').map(read),
    partners: cardsOf('Partners'),
  };
}

/**
 * The heading puts the last name first: `Berg, Dr Ida` gives the prefix `Dr` and the full name `Dr
 * Ida Berg`. Entries have to name the speaker in that full form, prefix included.
 */
function readSpeaker({ heading, facts, text }: Card): SpeakerEntry {
  const [lastname, rest = ''] = heading.split(', ');
  const [, prefix, firstname] = rest.match(/^(?:(Dr|Prof\.) )?(.*)$/) ?? [];
  // These facts go by position, so only the company, which comes last, can be left out.
  const [portrait, countryCode, title, company = ''] = facts;
  return {
    fullName: [prefix, firstname, lastname].filter(Boolean).join(' '),
    ...(prefix && { prefix }),
    firstname,
    lastname,
    portrait,
    countryCode,
    title,
    company,
    bio: text,
  };
}

/** `09:00–09:50 Title`, `-25 +60 Title` for pop-up sessions, or the title alone. */
function readHeading(heading: string) {
  const clock = heading.match(/^(\d\d:\d\d)–(\d\d:\d\d) (.+)$/);
  if (clock) {
    const start = minuteOf(clock[1]);
    // Adding a day before the remainder carries a session over midnight: 23:30–00:15 is 15 - 1410
    // + 1440 = 45 minutes.
    const minutes = (minuteOf(clock[2]) - start + 1440) % 1440;
    return { start, minutes, title: clock[3], hasPlace: true };
  }
  // `-25 +60` is a session that began 25 minutes ago and lasts an hour.
  const popup = heading.match(/^([+-]\d+) \+(\d+) (.+)$/);
  if (popup) {
    return { start: Number(popup[1]), minutes: Number(popup[2]), title: popup[3], hasPlace: true };
  }
  // Without times the card has no place either, so its first fact is the kind.
  return { start: 0, minutes: 0, title: heading, hasPlace: false };
}

/**
 * Every word that the reader looks for in the facts has to be listed here too, or the loop over
 * the facts throws on it.
 */
const marks = ['live', 'recorded', 'questions', 'slides', 'picture', 'deep', 'seat', 'full'];

function entryReader(themes: string[], speakers: Set<string>) {
  return ({ heading, facts, text }: Card): Entry => {
    const { hasPlace, ...when } = readHeading(heading);
    // `Hall / Stage` splits into place and corner. Without the slash the corner stays undefined.
    const [place, corner] = hasPlace ? facts[0].split(' / ') : [];
    const [kind, ...rest] = hasPlace ? facts.slice(1) : facts;
    const entry: Entry = {
      ...when,
      text,
      place,
      corner,
      kind,
      themes: rest.filter((fact) => themes.includes(fact)),
      speakers: [],
      seats: rest.includes('full') ? 'full' : rest.includes('seat') ? 'unlimited' : 'none',
      isLive: rest.includes('live'),
      isRecorded: rest.includes('recorded') || rest.includes('live'),
      hasQuestions: rest.includes('questions'),
      hasSlides: rest.includes('slides'),
      hasPicture: rest.includes('picture'),
      isDeep: rest.includes('deep'),
    };
    // Deals with the facts that carry a value. `seats 40` replaces the seats set above with 40,
    // and a list of names counts only if every one of them is a known speaker.
    for (const fact of rest) {
      if (marks.includes(fact) || themes.includes(fact)) continue;
      const names = fact.split(', ');
      if (fact.startsWith('seats ')) entry.seats = Number(fact.slice('seats '.length));
      else if (fact.startsWith('with ')) entry.partner = fact.slice('with '.length);
      else if (names.every((name) => speakers.has(name))) entry.speakers = names;
      else throw new Error(`"${fact}" in "${when.title}" is no theme, mark or speaker.`);
    }
    return entry;
  };
}
