import { subjects } from '../content/larger/subjects';
import { bios } from '../content/larger/talks';
import { dice } from '../tools/dice';
import { plainName, somebody } from './people';
import type { SpeakerEntry } from './programme';

/** Names of the speakers on each subject. */
export type Circles = Record<string, string[]>;

/**
 * Fills up the speakers with people whom nobody has seen before: half of them with a single name
 * and little else, and nobody with a picture.
 */
export function addStrangers(known: SpeakerEntry[], count: number) {
  const luck = dice('strangers');
  const topics = Object.values(subjects).flat();
  const circles: Circles = Object.fromEntries(topics.map((topic) => [topic, []]));
  const speakers = new Map(known.map((one) => [one.fullName, { ...one, portrait: '' }]));

  for (let at = 0; speakers.size < count; ) {
    const { firstName, lastName, country, title, company } = somebody(luck);
    const nick = plainName(firstName[0] + lastName).toLowerCase();
    const hasOneName = luck.chance(0.53);
    const firstname = hasOneName ? luck.pick([firstName, lastName, nick, nick]) : firstName;
    const fullName = hasOneName ? firstname : `${firstName} ${lastName}`;
    if (speakers.has(fullName)) continue;

    const topic = topics[at++ % topics.length];
    const bio = luck.pick(bios).replace('{first}', firstname).replace('{topic}', topic);
    speakers.set(fullName, {
      ...{ fullName, firstname, lastname: hasOneName ? '' : lastName, portrait: '' },
      countryCode: country,
      title: hasOneName ? '' : title,
      company: hasOneName ? '' : company,
      bio: hasOneName && luck.chance(0.5) ? '' : bio,
    });
    circles[topic].push(fullName);
  }
  return { speakers: [...speakers.values()], circles };
}
