import { bios, halls, talks, topics } from '../content/more';
import type { EventPlan } from '../content/plans';
import { dice } from '../tools/dice';
import { somebody } from './people';
import type { Entry, Programme, SpeakerEntry } from './programme';

/** When talks begin in the added rooms, in minutes of the day. */
const rounds = [550, 610, 670, 730, 825, 885, 960, 1020];
const roomsInAHall = 6;

/** A crowd to match. Whoever comes on top is in the community, too. */
export function enlargePlan(plan: EventPlan, scale: number): EventPlan {
  const newcomers = plan.attendees * (scale - 1);
  return { ...plan, attendees: plan.attendees + newcomers, members: plan.members + newcomers };
}

/** Makes a programme `scale` times as large, with speakers and talks that nobody has seen before. */
export function enlargeProgramme(programme: Programme, scale: number): Programme {
  const { popups, unscheduled } = programme;
  const luck = dice('enlarge');
  const subjects = Object.entries(topics).flatMap(([theme, names]) =>
    names.map((topic) => ({ theme, topic })),
  );
  const speakers = strangers(programme, scale, subjects);
  const speakerFor = (subject: number, talk: number) => {
    const perSubject = Math.max(1, Math.floor(speakers.length / subjects.length));
    return speakers[(subject + (talk % perSubject) * subjects.length) % speakers.length];
  };

  const pairs = luck.shuffle(
    subjects.flatMap((_, subject) => talks.map((_, talk) => ({ subject, talk }))),
  );
  const days = programme.days.map((day) => ({ ...day, entries: [...day.entries] }));
  const known = [...days.flatMap(({ entries }) => entries), ...popups, ...unscheduled];
  const wanted = known.length * (scale - 1);
  for (let at = 0; at < wanted; at++) {
    const { subject, talk } = pairs[at % pairs.length];
    const { theme, topic } = subjects[subject];
    const slot = Math.floor(at / days.length);
    const room = Math.floor(slot / rounds.length);
    days[at % days.length].entries.push({
      title: talks[talk].title.replace('{topic}', capitals(topic)),
      text: talks[talk].text.replaceAll('{topic}', topic),
      start: rounds[slot % rounds.length],
      minutes: 40,
      place: halls[Math.floor(room / roomsInAHall) % halls.length],
      corner: `Room ${(room % roomsInAHall) + 1}`,
      kind: 'Talk',
      themes: [theme],
      speakers: [speakerFor(subject, talk).fullName],
      seats: luck.chance(0.15) ? luck.whole(20, 90) : 'none',
      isLive: luck.chance(0.1),
      isRecorded: luck.chance(0.3),
      hasQuestions: luck.chance(0.3),
      hasSlides: luck.chance(0.2),
      hasPicture: luck.chance(0.15),
      isDeep: luck.chance(0.2),
      isExtra: true,
    } satisfies Entry);
  }
  return { ...programme, days, speakers: [...programme.speakers, ...speakers] };
}

/** New speakers, each with a subject, in the order of the subjects. */
function strangers(
  { speakers: known }: Programme,
  scale: number,
  subjects: { topic: string }[],
): SpeakerEntry[] {
  const luck = dice('strangers');
  const taken = new Set(known.map(({ fullName }) => fullName));
  const speakers: SpeakerEntry[] = [];
  while (speakers.length < known.length * (scale - 1)) {
    const { firstName, lastName, country, ...person } = somebody(luck);
    const fullName = `${firstName} ${lastName}`;
    if (taken.has(fullName)) continue;
    taken.add(fullName);
    const { topic } = subjects[speakers.length % subjects.length];
    const bio = luck.pick(bios).replace('{first}', firstName).replace('{topic}', topic);
    speakers.push({
      ...person,
      ...{ fullName, bio, countryCode: country, firstname: firstName, lastname: lastName },
    });
  }
  return speakers;
}

const capitals = (topic: string) =>
  topic.replace(/(^|[ -])(\p{Lower})/gu, (start) => start.toUpperCase());
