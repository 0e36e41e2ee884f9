/*
 * Builds the whole seed world in memory from the content files. One empty world is made and then
 * filled by the builders, which add to it in place. Their order matters: groups and people come
 * first, then every event with its agenda, and last whatever refers to sessions or guests by name,
 * such as tickets, polls and messages. Only the first event grows with the scale.
 */
import { addAgenda } from './build/agenda';
import { addLongChat, addPrivateChats, addSessionChats } from './build/chats';
import { enlargePlan, enlargeProgramme } from './build/enlarge';
import { startEvent } from './build/event';
import { toGroup } from './build/group';
import { addMeetings } from './build/meetings';
import { addAttendees, addCrowd, addGuests } from './build/people';
import { addPolls } from './build/polls';
import { type Programme, readProgramme } from './build/programme';
import { addConversations, addQuestions, addUpdates } from './build/talk';
import { addFavourites, addTickets } from './build/tickets';
import { events } from './content/events';
import { groups } from './content/groups';
import { polls } from './content/longwave/polls';
import { chats, conversations, questions, updates } from './content/longwave/talk';
import type { EventPlan } from './content/plans';
import { smallTeamsChats } from './content/smallTeamsChats';
import { smallTeamsMeetings } from './content/smallTeamsMeetings';
import type { World } from './types';

export type WorldOptions = {
  /** All dates are counted from here. */
  now: number;
  /** Where the platform is served: `http://localhost:8080`. Pictures begin with it. */
  address: string;
  /** 10 makes the event under way ten times as large. A whole number up to 20. */
  scale?: number;
  scenario?: 'demo';
};

const largest = 20;

/** The same options always give the same world. */
export function buildWorld({ now, address, scale = 1, scenario = 'demo' }: WorldOptions): World {
  if (scenario !== 'demo') throw new Error(`There is no scenario "${scenario}". Use "demo".`);
  // 0, 2.5 and 21 are all refused here, before any work is done.
  if (!Number.isInteger(scale) || scale < 1 || scale > largest) {
    throw new Error(`The scale is a whole number from 1 to ${largest}, not ${scale}.`);
  }
  const world = emptyWorld(now, address);
  for (const plan of groups) world.groups[plan.eventGroupId] = toGroup(plan, address);

  // The first event in the content is the one under way; the rest keep their size.
  const [mainPlan, ...others] = events(now);
  const mainProgramme = enlargeProgramme(mainPlan, now, scale);
  // The programme and the plan are enlarged separately, and the crowd below is sized by the larger
  // plan.
  const largePlan = enlargePlan(mainPlan, scale);
  // Maps names to person ids. Everything below that names a guest goes through it.
  const guests = addGuests(world);
  const crowd = addCrowd(world, largePlan.attendees);

  // Registers the event in the world before its agenda and attendees are added.
  const open = (plan: EventPlan, programme: Programme) => {
    const event = startEvent(world, plan, programme);
    world.events[plan.id] = event;
    addAgenda(world, event, plan, programme);
    addAttendees(world, event, plan, guests, crowd);
    return event;
  };
  const event = open(largePlan, mainProgramme);
  // All events have to be open before the tickets, as a ticket may name an event other than the
  // main one.
  for (const plan of others) open(plan, readProgramme(plan, now));

  const anna = guests.get('Anna Lindqvist') as number;
  // Has to come before `addUpdates`, which tells Anna about the first of these six viewers.
  event.community.viewers[anna] = event.community.members.slice(5, 11);
  addTickets(world, event.event.id, guests);
  addFavourites(world, event.event.id, anna);
  addPolls(world, event, polls, anna);
  addConversations(world, event, conversations, guests);
  addUpdates(world, event, updates, [], guests);
  addQuestions(world, event, questions, guests);

  // Event 78 has to be among the plans, because the meetings and the second set of chats are added
  // to it.
  const { 78: smallTeams } = world.events;
  addMeetings(world, smallTeams, smallTeamsMeetings, guests);
  // The second call brings only the updates on meetings, as the main event had the news and no
  // meetings.
  addUpdates(world, smallTeams, [], smallTeamsMeetings, guests);
  addPrivateChats(world, event, conversations, guests);
  addPrivateChats(world, smallTeams, smallTeamsChats, guests);
  addSessionChats(world, event, chats, guests);
  // At scale 10 this asks for 1000; the small world goes without the long chat.
  if (scale > 1) addLongChat(world, smallTeams, anna, 100 * scale);
  return world;
}

/**
 * Makes new objects and lists on each call, so worlds built one after the other share nothing. Ids
 * from `nextId` start far above those counted from an event, such as 77001.
 */
function emptyWorld(now: number, address: string): World {
  return {
    createdAt: now,
    address,
    version: { appVersion: 2, appLevelLoginTicketIdEnabled: true },
    flags: {},
    groups: {},
    events: {},
    people: {},
    logins: {},
    sessions: {},
    tickets: {},
    polls: {},
    meetings: {},
    messages: [],
    updates: [],
    channels: {},
    nextId: 900_000_000,
    devices: [],
    mails: [],
    log: [],
    activities: [],
    uploads: {},
  };
}
