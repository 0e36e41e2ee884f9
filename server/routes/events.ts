/*
 * Answers the app's questions about event groups and their events from the in-memory world. An
 * event belongs to a group by its `groupId`, and a person has the events whose attendees include
 * the account's id. `eventsIn` picks by group, `eventsOf` narrows that to one person and sorts by
 * start, and both the group list and the paged event list build on it.
 */
import { find } from '../http/answer';
import { group, open, type Routes } from '../http/routes';
import type { Event, EventGroup } from '../world/records';
import type { EventWorld, Person, World } from '../world/types';

/**
 * The end decides, not the start, so an event that is still running counts as upcoming.
 */
const isPast = ({ endTimestamp }: Event) => endTimestamp < Date.now();
const byStart = (a: Event, b: Event) => a.startTimestamp - b.startTimestamp;

const eventsIn = (world: World, groupId: number): EventWorld[] =>
  Object.values(world.events).filter((event) => event.groupId === groupId);

/** A person's events in a group, the earliest first. */
const eventsOf = (world: World, groupId: number, { account }: Person): Event[] =>
  eventsIn(world, groupId)
    .filter(({ attendees }) => attendees.includes(account.id))
    .map(({ event }) => event)
    .sort(byStart);

/**
 * Gives one entry per group id, in the order of `person.groupIds`. Each id must have a group in
 * `world.groups`, since `appName` is read from it unchecked.
 */
export const groupsOf = (world: World, person: Person): EventGroup[] =>
  person.groupIds.map((groupId) => {
    const events = eventsOf(world, groupId, person);
    // Both lists come from one ascending list. With starts 1, 2, 5, 9 and the first two over,
    // upcoming is 5, 9 and past is 2, 1.
    return {
      configId: groupId,
      appName: world.groups[groupId].appName,
      upcomingEvents: events.filter((event) => !isPast(event)),
      pastEvents: events.filter(isPast).reverse(),
      userProfile: { ...person.account, groupId },
    };
  });

export const events: Routes = {
  'GET /api/v2/mobileApp/mobileAppVersion': open(({ world }) => world.version),

  'GET /api/v2/mobileApp': open(({ world, query }) =>
    find(world.groups, query.get('id'), 'event group'),
  ),

  'GET /api/v2/mobileApp/events': group(({ world, person, query }) => {
    const wantsPast = query.get('filter') === 'past';
    const found = eventsOf(world, Number(query.get('appId')), person).filter(
      (event) => isPast(event) === wantsPast,
    );
    // Has to come before the cut below, or `desc` would only flip the order within one page.
    if (query.get('sortOrder') === 'desc') found.reverse();
    const offset = Number(query.get('offset') ?? 0);
    // An offset of 10 with a count of 5 takes the indexes 10 to 14. Past the end the list is
    // empty.
    return found.slice(offset, offset + Number(query.get('count') ?? 1000));
  }),

  'GET /api/v2/mobileApp/eventsGroups': open(({ world, query }) =>
    (query.get('groupIds') ?? '').split(',').map((id) => ({
      configId: Number(id),
      events: eventsIn(world, Number(id)).map(({ event }) => event),
    })),
  ),

  'GET /api/v2/mobileApp/eventGroup/:group/hasPublicEvent': open(({ world, params }) =>
    eventsIn(world, Number(params.group)).some(({ event }) => !event.associatedOnly),
  ),

  'GET /api/v1/event/:event': open(({ event }) => ({ event: event.event })),

  'GET /api/v1/events/:event/isPrivate': open(({ event }) => ({
    private: event.event.associatedOnly,
  })),

  'GET /api/v2/mobileApp/events/:event/cards': group(({ event }) => event.cards),

  'GET /api/v1/events/:event/site/mobile/tabs': group(({ event }) => event.tabs),

  'GET /api/v1/vesk/accounts/:account/events/:event/vesks': open(({ event }) =>
    event.venue ? [event.venue] : [],
  ),

  'POST /mobile_app/:event/auth/rivo/rivo_timeline_link': open(
    ({ world, event }) => `${world.address}/webview/events/tarvolo-${event.event.id}`,
  ),
};
