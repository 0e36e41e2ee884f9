/*
 * Creates the people of the world and admits them to events. Named guests are read from a file and
 * strangers are drawn by dice, and both end up in addPerson, which fills in blank fields and
 * default settings. Later addAttendees picks from both for an event, marks the members of its
 * community and gives everybody a profile there. Guests and crowd must therefore exist before an
 * event takes attendees.
 */
import { regions } from '../content/names';
import type { EventPlan } from '../content/plans';
import { companyKinds, companyNames, interests, introductions, jobs } from '../content/work';
import type { AccountProfile, ProfileAttribute } from '../records';
import { readChapters } from '../tools/cards';
import { type Dice, dice } from '../tools/dice';
import type { EventWorld, Login, Person, World } from '../types';

/** Who can't sign in by the link in a mail, like everybody else with an address in `guests.md`. */
const otherWays: Record<string, Login['way']> = {
  'chloe@example.com': 'ticket',
  'diego@example.com': 'unassigned',
};

/** The people of `guests.md`, by name, with ids from 1001. */
export function addGuests(world: World): Map<string, number> {
  const cards = readChapters(['guests.md']).flatMap((chapter) => chapter.cards);
  return new Map(
    cards.map(({ heading, facts, text }, at) => {
      // Headings are written family name first, with a comma between.
      const [lastName, firstName] = heading.split(', ');
      // The facts count by position. Company and mail address may be left off at the end, but a
      // company can't be skipped if an address follows.
      const [portrait, country, title, company = '', email = ''] = facts;
      const id = 1001 + at;
      addPerson(world, {
        ...{ id, firstName, lastName, title, company, country, summary: text },
        photoUrl: `${world.address}/pictures/people/${id}-${portrait}.webp`,
        primaryEmail: email || `${plainName(`${firstName}.${lastName}`)}@mail.example`,
      });
      // Only an address written in the file allows signing in; the made-up ones above get no
      // login.
      if (email) world.logins[email] = { personId: id, way: otherWays[email] ?? 'mail' };
      // Plans refer to guests by this full name, so it must match to the letter.
      return [`${firstName} ${lastName}`, id];
    }),
  );
}

/** Strangers with believable names, jobs and a few words about themselves. Ids from 2001. */
export function addCrowd(world: World, count: number): number[] {
  const luck = dice('crowd');
  return Array.from({ length: count }, (_, at) => {
    const id = 2001 + at;
    // The portrait is a part of the picture's file name and is kept out of the account.
    const { portrait, ...person } = somebody(luck);
    const { firstName, lastName } = person;
    const name = plainName(`${firstName}.${lastName}`);
    const interest = luck.pick(interests).toLowerCase();
    addPerson(world, {
      ...{ id, ...person },
      summary: luck.chance(0.8) ? introduce(luck.pick(introductions), interest) : '',
      // Some people never get round to a picture.
      photoUrl: luck.chance(0.86) ? `${world.address}/pictures/people/${id}-${portrait}.webp` : '',
      primaryEmail: `${name}${id}@mail.example`,
      web: luck.chance(0.2) ? `https://${name}.example` : '',
      linkedinProfile: luck.chance(0.3) ? linkedin(name) : '',
    });
    return id;
  });
}

/** One person out of the crowd: name, portrait and work fit each other. */
export function somebody(luck: Dice) {
  const region = luck.pick(regions);
  const isWoman = luck.chance(0.5);
  // The range comes from the region, so that the portrait suits the names drawn from it.
  const complexion = luck.whole(...region.complexion);
  const hasScarf = isWoman && luck.chance(region.scarves ?? 0);
  // The suffix completes the portrait's name: a woman with complexion 3 and a scarf gets w3s. A
  // scarf rules out the other extra.
  const extra = hasScarf ? 's' : luck.chance(0.15) ? 'g' : '';
  return {
    firstName: luck.pick((isWoman ? region.women : region.men).split(', ')),
    lastName: familyName(region.families, luck),
    portrait: `${isWoman ? 'w' : 'm'}${complexion}${extra}`,
    title: luck.pick(jobs),
    company: luck.chance(0.9) ? `${luck.pick(companyNames)} ${luck.pick(companyKinds)}` : '',
    country: luck.pick(region.countries),
  };
}

/** Lets people into an event: the ones with a name in its plan, and strangers from the crowd. */
export function addAttendees(
  world: World,
  event: EventWorld,
  plan: EventPlan,
  guests: Map<string, number>,
  crowd: number[],
) {
  const luck = dice(`attendees ${plan.id}`);
  // Each name in the plan must belong to a guest; the lookup is not checked.
  const idsOf = (names: string[]) => names.map((name) => guests.get(name) as number);
  const [known, newcomers] = [idsOf(plan.guests), idsOf(plan.newcomers ?? [])];
  // Strangers fill up the planned number: of 300 attendees with 12 guests and 3 newcomers, 285
  // come from the crowd.
  const strangers = luck.some(crowd, plan.attendees - known.length - newcomers.length);

  // The order matters, as members are counted from the front. Known guests are the first to be in
  // the community, newcomers the last.
  event.attendees = [...known, ...strangers, ...newcomers];
  event.community.members = event.attendees.slice(0, plan.members);
  for (const [at, id] of event.attendees.entries()) {
    const { account, groupIds, newInGroups } = world.people[id];
    // Several events can belong to one group. Whoever is in it already is neither added again nor
    // marked as new.
    if (!groupIds.includes(plan.groupId)) {
      // The app lists the last group first: that of the event under way.
      groupIds.unshift(plan.groupId);
      if (newcomers.includes(id)) newInGroups.push(plan.groupId);
    }
    // Attendees beyond the number of members have a profile, too, but a hidden one. In event 7 the
    // contact id of person 1001 is 701001.
    event.profiles[id] = {
      userProfileId: id,
      contactId: plan.id * 100_000 + id,
      isHidden: at >= plan.members,
      attributes: attributesOf(account, luck),
    };
  }
}

/**
 * Stores a complete person under the given id and replaces one that is already there. The given
 * fields come after the blanks and win, even where a value is explicitly undefined.
 */
export function addPerson(world: World, given: Partial<AccountProfile> & { id: number }) {
  const person: Person = {
    account: {
      firstName: '',
      lastName: '',
      title: '',
      company: '',
      country: '',
      oneLiner: '',
      summary: '',
      web: '',
      blog: '',
      primaryEmail: '',
      emails: given.primaryEmail ? [given.primaryEmail] : [],
      photoUrl: '',
      twitterHandle: '',
      industry: '',
      linkedinProfile: '',
      ...given,
    },
    settings: {
      profileViewActivity: true,
      profileViewPush: true,
      notificationsPush: true,
      chatPush: true,
    },
    groupIds: [],
    newInGroups: [],
    markers: [],
    ratings: {},
  };
  world.people[given.id] = person;
}

function attributesOf(account: AccountProfile, luck: Dice): ProfileAttribute[] {
  const { firstName, lastName, title, company, country, summary, web, blog } = account;
  // The dice are thrown in the order of these fields, so moving or adding one changes what later
  // people get.
  const values: Record<string, ProfileAttribute['value']> = {
    thumbnailUrl: account.photoUrl,
    ...{ firstName, lastName, title, company, country, summary, web, blog },
    interests: interestsOf(summary, luck),
    hereFor: luck.some(['Learn', 'Meet people', 'Find colleagues', 'Eat well'], 2).sort(),
    firstTime: luck.chance(0.6),
    yearsOfWork: String(luck.whole(1, 35)),
    email: account.primaryEmail,
  };
  // Only empty texts are left out: a false for firstTime is an answer and stays. The mail address
  // is the one private value.
  return Object.entries(values)
    .filter(([, value]) => value !== '')
    .map(([key, value]) => ({ key, value, visibility: key === 'email' ? 'PRIVATE' : 'PUBLIC' }));
}

/** What the person writes about, and a few more. */
function interestsOf(summary: string, luck: Dice): string[] {
  // Upper and lower case don't count, because the introductions carry the interest in lower case.
  const named = interests.filter((one) => summary.toLowerCase().includes(one.toLowerCase()));
  // A drawn interest may be among the named ones already; the Set keeps it from showing twice.
  return [...new Set([...named, ...luck.some(interests, luck.whole(1, 4))])].sort();
}

/** Some people carry two family names, and a few of those a hyphen. */
function familyName(families: string, luck: Dice): string {
  const [first, second] = luck.some(families.split(', '), 2);
  // 92 in 100 have a single name. The rest split evenly, about four with a hyphen and four with a
  // space.
  if (luck.chance(0.92)) return first;
  return luck.chance(0.5) ? `${first}-${second}` : `${first} ${second}`;
}

const introduce = (sentence: string, interest: string) => {
  const text = sentence.replaceAll('{interest}', interest);
  // The interest arrives in lower case and may open a sentence, so a small letter at the start or
  // after a full stop is raised: "chess keeps me busy" begins with "Chess".
  return text.replace(/(^|\. )(\p{Lower})/gu, (start) => start.toUpperCase());
};

/**
 * Accented letters lose their accents, while spaces, hyphens and letters that can't be split, such
 * as ø, vanish. The dot stays: "Zoë.García-Ruiz" becomes "zoe.garciaruiz".
 */
export const plainName = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[^a-zA-Z.]/g, '')
    .toLowerCase();

/**
 * The profile field holds JSON as text, not an object.
 */
const linkedin = (name: string) => {
  const address = `https://linkedin.example/in/${name}`;
  return JSON.stringify({ linkedinUrl: address, publicProfileUrl: address });
};
