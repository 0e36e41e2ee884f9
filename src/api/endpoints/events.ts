import { goodOnes, goodOnesOrNone, read, withStatus } from '@/api/answers';
import { eventsInstance, nonAuthenticatedInstance } from '@/api/clients';
import { getCurrentEventGroupId } from '@/api/credentials';
import { withOneRepeat } from '@/api/failures';
import { Event, EventTab, HomeCard, VenueConfig } from '@/api/records/events';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

type Id = number | string;

const OneEvent = v.object({ event: Event });
const Events = goodOnesOrNone(Event);
const Privacy = v.object({ private: v.boolean() });
const YesUnlessNo = v.fallback(v.boolean(), true);
const Tabs = goodOnes(EventTab);
const Cards = goodOnesOrNone(HomeCard);
const VenueConfigs = goodOnesOrNone(VenueConfig);
const Link = v.pipe(v.string(), v.regex(/^https?:/));

export async function getEventById(eventId: Id): Promise<Event> {
  if (!eventId) throw new Error('Missing eventId');
  const path = `/api/v1/event/${encodeURIComponent(eventId)}`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  return read(OneEvent, answer).event;
}

/** The person's events in a group: the next one first, or the one that was over last. */
export async function fetchEvents(filter: 'upcoming' | 'past', inGroup?: Id): Promise<Event[]> {
  const params = {
    appId: inGroup ?? (await getCurrentEventGroupId()),
    filter,
    sortOrder: filter === 'upcoming' ? 'asc' : 'desc',
    sort: 'date',
    count: 1000,
    offset: 0,
    currentPage: 0,
  };
  const answer = await ajaxRequest({
    method: 'get',
    url: '/api/v2/mobileApp/events',
    data: { params },
    inGroup,
  });
  return read(Events, withStatus(200, answer));
}

/** Nothing while the server has yet to make them. */
export async function fetchEventTabs(eventId: number, inGroup?: Id) {
  const url = `/api/v1/events/${eventId}/site/mobile/tabs`;
  const answer = await ajaxRequest({ method: 'get', url, inGroup });
  return answer.status === 200 ? read(Tabs, answer) : undefined;
}

/** The cards of the event's home in their order. None: the organiser has not chosen. */
export async function fetchHomeCards(eventId: number) {
  const url = `/api/v2/mobileApp/events/${eventId}/cards`;
  return read(Cards, await ajaxRequest({ method: 'get', url }));
}

/** Whether only people who belong to the event may enter it. */
export async function getEventAssociationPrivacy(eventId: Id): Promise<boolean> {
  if (!eventId) throw new Error('getEventAssociationPrivacy: no eventId');
  const path = `/api/v1/events/${encodeURIComponent(eventId)}/isPrivate`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  return read(Privacy, answer).private;
}

/** Whether the organiser has an event that everybody may enter. Only a clear no counts as one. */
export async function getHasWLPublicEventsByGroup(): Promise<boolean> {
  const path = `/api/v2/mobileApp/eventGroup/${WhiteLabelConfig.WLConfigId}/hasPublicEvent`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  return read(YesUnlessNo, answer);
}

/** An event without networking features has none. */
export async function getVenueConfig(accountId: Id, eventId: Id) {
  const [account, event] = [accountId, eventId].map(encodeURIComponent);
  const path = `/api/v1/vesk/accounts/${account}/events/${event}/vesks`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  return read(VenueConfigs, answer).at(0);
}

/** The address of the person's badge timeline. */
export async function generateRivoUrl({
  eventId,
  magicLinkToken,
}: {
  eventId: Id;
  magicLinkToken?: string;
}): Promise<string> {
  const path = `/mobile_app/${encodeURIComponent(eventId)}/auth/rivo/rivo_timeline_link`;
  return read(Link, await eventsInstance.post(path, { magicLinkToken }));
}
