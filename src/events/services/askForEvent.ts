import { attachUserToEvent, fetchGroupSettings } from '@/api/endpoints/eventGroups';
import { fetchEvents, fetchEventTabs, getVenueConfig } from '@/api/endpoints/events';
import { getUserProfile } from '@/api/endpoints/profiles';
import type { Event } from '@/api/records/events';
import { NO_VENUE } from '@/events/actions';
import { joinGroup } from '@/events/services/associateUserWithEventGroup';
import { getDeepLinkData } from '@/foundation/deepLink/selectors';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { isUnpublishedEvent, onError } from '@/foundation/errors/onError';
import { readStore, waitFor } from '@/foundation/store/waitFor';

type Id = number | string;

/** Reports a failure and gives nothing. "Unpublished" is no news about the held event: it goes on. */
const orNothing = <Answer>(call: Promise<Answer>, errorType?: string) =>
  call.catch((error) => {
    if (isUnpublishedEvent(error)) throw error;
    onError({ error, errorType });
    return undefined;
  });

async function fetchVenue(event: Event) {
  const accountId = event.accountId ?? event['account-id'];
  if (!accountId) throw new Error('An event without an account');
  return (await getVenueConfig(accountId, event.id)) ?? NO_VENUE;
}

/** The lists say under which account the venue is to be had. */
async function fetchListed(eventGroupId: Id, chosen: Event) {
  const [upcoming, past] = await Promise.all([
    orNothing(fetchEvents('upcoming', eventGroupId)),
    orNothing(fetchEvents('past', eventGroupId)),
  ]);
  const listed = [...(upcoming ?? []), ...(past ?? [])].find(({ id }) => id === chosen.id);
  return { upcoming, past, listed, venue: await orNothing(fetchVenue(listed ?? chosen)) };
}

const fetchAll = (eventGroupId: Id, chosen: Event) =>
  Promise.all([
    fetchListed(eventGroupId, chosen),
    orNothing(fetchEventTabs(chosen.id, eventGroupId), ERROR_TYPES.eventDataLoadError),
    orNothing(fetchGroupSettings(eventGroupId, eventGroupId)),
    orNothing(getUserProfile(eventGroupId)),
  ]);

/**
 * Fetches all that an event opens with, and keeps it out of the store: the held event stays whole
 * however this ends. Gives nothing when the event has no tabs.
 */
export function* askForEvent(eventGroupId: Id, chosen: Event) {
  const member = yield* joinGroup(eventGroupId);
  yield* waitFor(attachUserToEvent, chosen.id);
  const [{ listed, ...rest }, tabs, settings, account] = yield* waitFor(
    fetchAll,
    eventGroupId,
    chosen,
  );
  // A link to a private event leads people there who don't find it in their lists.
  const event = (yield* readStore(getDeepLinkData))?.isAssociationPrivateEvent ? chosen : listed;
  if (!event) throw new Error(`refreshEvent: can't find event with ${chosen.id}`);
  return tabs && { ...rest, eventGroupId, member, event, tabs, settings, account };
}

export type EventAnswers =
  ReturnType<typeof askForEvent> extends Generator<unknown, infer Answers>
    ? NonNullable<Answers>
    : never;
