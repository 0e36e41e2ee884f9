import { attachUserToEvent, fetchGroupSettings } from '@/api/endpoints/eventGroups';
import { fetchEvents, fetchEventTabs } from '@/api/endpoints/events';
import { getUserProfile } from '@/api/endpoints/profiles';
import type { Event } from '@/api/records/events';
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

/** The record of the lists says more than the one that was chosen. Private events are in none. */
async function findListed(eventGroupId: Id, chosen: Event, isPrivate: boolean) {
  const [upcoming, past] = await Promise.all(
    (['upcoming', 'past'] as const).map((filter) => soon(fetchEvents(filter, eventGroupId))),
  );
  const listed = [...(upcoming ?? []), ...(past ?? [])].find(({ id }) => id === chosen.id);
  if (upcoming && past && !listed && !isPrivate) {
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

/**
 * Fetches what an event opens with, and keeps it out of the store: the held event stays whole however
 * this ends. Only the tabs are waited for. Gives nothing when there are none.
 */
export async function askForEvent(eventGroupId: Id, chosen: Event, isPrivate: boolean) {
  const canFollow = await isKnownInGroup(eventGroupId);
  const joining = join(eventGroupId, chosen.id);
  const member = await (canFollow ? soon(joining, (error) => !mayComeLater(error)) : joining);
  const listing = findListed(eventGroupId, chosen, isPrivate);
  const [tabs, listed, venue, settings, account] = await Promise.all([
    fetchTabs(eventGroupId, chosen.id),
    listing,
    soon(listing.then(({ event }) => fetchVenue(event))),
    soon(fetchGroupSettings(eventGroupId, eventGroupId)),
    soon(getUserProfile(eventGroupId)),
  ]);
  return tabs && { eventGroupId, member, tabs, ...listed, venue, settings, account };
}

/** All but the tabs and the event can follow. */
export type EventAnswers = NonNullable<Awaited<ReturnType<typeof askForEvent>>>;
