import { attachUserToEvent } from '@/api/endpoints/eventGroups';
import { fetchEvents, fetchEventTabs } from '@/api/endpoints/events';
import type { Event, EventTab } from '@/api/records/events';
import {
  isKnownInGroup,
  joinGroup,
  type Member,
} from '@/events/services/associateUserWithEventGroup';
import { mayComeLater } from '@/foundation/errors/connectionFailure';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { isUnpublishedEvent, onError } from '@/foundation/errors/onError';
import { within } from '@/foundation/utilities/within';

type Id = number | string;

/** Milliseconds that somebody waits for what an event can open without. */
export const PATIENCE = 2000;

/** Gives nothing when the answer is lost or takes long. A refusal is an answer. */
const soon = <Answer>(call: Promise<Answer>) =>
  within(
    PATIENCE,
    call.catch((error) => {
      if (!mayComeLater(error)) throw error;
      onError({ error });
      return undefined;
    }),
  );

export async function join(eventGroupId: Id, eventId: number): Promise<Member> {
  const member = await joinGroup(eventGroupId);
  await attachUserToEvent(eventId);
  return member;
}

/** The record of the lists says more than the one that was chosen. */
async function findListed(eventGroupId: Id, chosen: Event) {
  const [upcoming, past] = await Promise.all([
    soon(fetchEvents('upcoming', eventGroupId)),
    soon(fetchEvents('past', eventGroupId)),
  ]);
  const listed = [...(upcoming ?? []), ...(past ?? [])].find(({ id }) => id === chosen.id);
  if (upcoming && past && !listed)
    throw new Error(`refreshEvent: can't find event with ${chosen.id}`);
  return { event: listed ?? chosen, isListed: Boolean(listed), upcoming, past };
}

/** What the way into an event has brought. All but the tabs and the event can follow. */
export type EventAnswers = {
  eventGroupId: Id;
  event: Event;
  tabs: EventTab[];
  member?: Member;
  /** The event is the record of one of these lists. */
  isListed?: boolean;
  upcoming?: Event[];
  past?: Event[];
};

async function fetchTabs(eventGroupId: Id, eventId: number) {
  try {
    return await fetchEventTabs(eventId, eventGroupId);
  } catch (error) {
    if (isUnpublishedEvent(error)) throw error; // no news about the held event
    onError({ error, errorType: ERROR_TYPES.eventDataLoadError });
    return undefined;
  }
}

/**
 * Fetches what an event can't open without, its tabs, and keeps it out of the store: the held event
 * stays whole however this ends. Gives nothing when the event has no tabs.
 */
export async function askForEvent(
  eventGroupId: Id,
  chosen: Event,
  isPrivate: boolean,
): Promise<EventAnswers | undefined> {
  const canFollow = await isKnownInGroup(eventGroupId);
  const joining = join(eventGroupId, chosen.id);
  const member = await (canFollow ? soon(joining) : joining);
  const [tabs, listed] = await Promise.all([
    fetchTabs(eventGroupId, chosen.id),
    isPrivate ? { event: chosen } : findListed(eventGroupId, chosen),
  ]);
  return tabs && { eventGroupId, member, tabs, ...listed };
}
