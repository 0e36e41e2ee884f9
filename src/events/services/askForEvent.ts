import { attachUserToEvent, fetchGroupSettings } from '@/api/endpoints/eventGroups';
import { fetchEvents, fetchEventTabs } from '@/api/endpoints/events';
import { getUserProfile } from '@/api/endpoints/profiles';
import type { GroupSettings } from '@/api/records/eventGroups';
import type { Event, EventTab, VenueConfig } from '@/api/records/events';
import type { AccountProfile } from '@/api/records/profiles';
import { fetchVenue } from '@/events/actions';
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
const PATIENCE = 2000;

/** Gives nothing when the answer is lost or takes long: it is asked for again in the open event. */
const soon = <Answer>(call: Promise<Answer>, isFinal = isUnpublishedEvent) =>
  within(
    PATIENCE,
    call.catch((error) => {
      if (isFinal(error)) throw error;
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
  if (upcoming && past && !listed) {
    throw new Error(`refreshEvent: can't find event with ${chosen.id}`);
  }
  return { event: listed ?? chosen, isListed: Boolean(listed), upcoming, past };
}

async function fetchTabs(eventGroupId: Id, eventId: number) {
  try {
    return await fetchEventTabs(eventId, eventGroupId);
  } catch (error) {
    if (isUnpublishedEvent(error)) throw error; // no news about the held event
    onError({ error, errorType: ERROR_TYPES.eventDataLoadError });
    return undefined;
  }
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
  venue?: VenueConfig;
  settings?: GroupSettings;
  account?: AccountProfile;
};

/**
 * Fetches what an event opens with, and keeps it out of the store: the held event stays whole however
 * this ends. Only the tabs are waited for. Gives nothing when there are none.
 */
export async function askForEvent(
  eventGroupId: Id,
  chosen: Event,
  isPrivate: boolean,
): Promise<EventAnswers | undefined> {
  const canFollow = await isKnownInGroup(eventGroupId);
  const joining = join(eventGroupId, chosen.id);
  const member = await (canFollow ? soon(joining, (error) => !mayComeLater(error)) : joining);
  const listing = isPrivate ? { event: chosen } : findListed(eventGroupId, chosen);
  const [tabs, listed, venue, settings, account] = await Promise.all([
    fetchTabs(eventGroupId, chosen.id),
    listing,
    soon(Promise.resolve(listing).then(({ event }) => fetchVenue(event))),
    soon(fetchGroupSettings(eventGroupId, eventGroupId)),
    soon(getUserProfile(eventGroupId)),
  ]);
  return tabs && { eventGroupId, member, tabs, ...listed, venue, settings, account };
}
