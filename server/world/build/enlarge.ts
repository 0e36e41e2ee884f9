import { rooms } from '../content/larger/rooms';
import type { EventPlan } from '../content/plans';
import { dice } from '../tools/dice';
import { type Entry, type Programme, readProgramme } from './programme';
import { addStrangers } from './strangers';
import { talkWriter } from './talks';

/** What a programme of scale 10 holds. Other scales take their share. */
const sizes = { days: [430, 477, 437], speakers: 900 };

/** When the added talks begin, in minutes of the day. Every tenth room is half an hour late. */
const rounds = [530, 590, 650, 710, 770, 830, 890, 950, 1010];

/** A crowd to match. Whoever comes on top is in the community, too. */
export function enlargePlan(plan: EventPlan, scale: number): EventPlan {
  const newcomers = plan.attendees * (scale - 1);
  return { ...plan, attendees: plan.attendees + newcomers, members: plan.members + newcomers };
}

/**
 * The programme as it is, among about `scale` times as many sessions. The added ones are as untidy
 * as those of published programmes: hardly any two organisers fill in a form alike.
 */
export function enlargeProgramme(plan: EventPlan, now: number, scale: number): Programme {
  const programme = readProgramme(plan, now);
  if (scale === 1) return programme;
  const share = (size: number) => Math.round((size * scale) / 10);

  const luck = dice('enlarge');
  const { speakers, circles } = addStrangers(programme.speakers, share(sizes.speakers));
  const write = talkWriter(circles, luck);
  const oddHours = readProgramme(
    { ...plan, files: ['longwave/speakers.md', 'larger/odd-hours.md'] },
    now,
  );
  const days = programme.days.map(({ title, entries }, day) => {
    const odd = oddHours.days[day].entries.map((entry) => ({ ...entry, isExtra: true }));
    const missing = share(sizes.days[day]) - entries.length - odd.length;
    const talks = Array.from({ length: missing }, (_, at): Entry => {
      const round = at % rounds.length;
      const room = (round * 8 + Math.floor(at / rounds.length)) % rooms.length;
      return write(rounds[round] + (room % 10 === 0 ? 30 : 0), rooms[room]);
    });
    return { title, entries: [...entries, ...odd, ...talks] };
  });
  return { ...programme, days, speakers };
}
