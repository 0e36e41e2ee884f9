import type { EventGroup } from '@/api/records/eventGroups';
import type { Event } from '@/api/records/events';
import { isSameId } from '@/foundation/utilities/isSameId';

type Id = number | string;

const findGroup = (groups: EventGroup[], groupId: Id) =>
  groups.find(({ configId }) => isSameId(configId, groupId));

export function findById(groups: EventGroup[], groupId: Id, eventId: Id): Event | undefined {
  const { events = [], upcomingEvents = [], pastEvents = [] } = findGroup(groups, groupId) ?? {};
  return [...events, ...upcomingEvents, ...pastEvents].find(({ id }) => isSameId(id, eventId));
}

/** Whoever has but one event with an organiser means that one, if the link leads to none of theirs. */
export function findEvent(groups: EventGroup[], groupId: Id, eventId: Id): Event | undefined {
  const { events = [] } = findGroup(groups, groupId) ?? {};
  return events.length === 1 ? events[0] : findById(groups, groupId, eventId);
}

/** The next event of a group. */
export function findUpcomingEvent(groups: EventGroup[], groupId: Id): Event | undefined {
  const { upcomingEvents = [] } = findGroup(groups, groupId) ?? {};
  const startOf = ({ startTimestamp = Number.POSITIVE_INFINITY }: Event) => startTimestamp;
  return [...upcomingEvents].sort((a, b) => startOf(a) - startOf(b))[0];
}

/** The one event that somebody can mean who has only this group. Nobody means last year's who has several ahead. */
function getSingleEvent({ upcomingEvents, pastEvents }: EventGroup) {
  const events = upcomingEvents.length > 0 ? upcomingEvents : pastEvents;
  return events.length === 1 ? events[0] : undefined;
}

/** The event that opens without a choice, with its group: the person's, or else the organiser's. */
export function findOnlyEvent([group, ...others]: EventGroup[], openGroup?: EventGroup) {
  const own = group && others.length === 0 ? getSingleEvent(group) : undefined;
  if (own) return { groupId: group.configId, event: own };
  return openGroup?.events.length === 1
    ? { groupId: openGroup.configId, event: openGroup.events[0] }
    : undefined;
}

/** An organiser's own group, with the events that everybody may enter. */
export const groupWithOnlyPublicEvents = (groups: EventGroup[]): EventGroup[] =>
  groups.slice(0, 1).map((group) => ({
    ...group,
    events: group.events.filter(({ associatedOnly }) => associatedOnly === false),
  }));
