import type { AxiosResponse } from 'axios';
import { isRecord, listOf, recordOf, withData } from '@/api/answers';
import { eventsInstance, nonAuthenticatedInstance } from '@/api/clients';
import { getCurrentEventGroupId } from '@/api/credentials';
import { withOneRepeat } from '@/api/failures';
import { ajaxRequest } from '@/api/requests';
import type { Event, VenueConfig } from '@/events/types';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

type Id = number | string;

const isEvent = (event: unknown): event is Event => isRecord(event) && Boolean(event.id);

export async function getEventById(eventId: Id): Promise<AxiosResponse<{ event?: Event }>> {
  if (!eventId) throw new Error('Missing eventId');
  const path = `/api/v1/event/${encodeURIComponent(eventId)}`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  const { event } = recordOf(answer);
  return withData(answer, { event: isEvent(event) ? event : undefined });
}

/** The person's events in the current group: the next one first, or the one that was over last. */
export async function fetchEvents(filter: 'upcoming' | 'past'): Promise<Event[]> {
  const params = {
    appId: await getCurrentEventGroupId(),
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
  });
  if (answer.status !== 200) throw new Error(String(answer.status));
  return listOf(answer).filter(isEvent);
}

/** Whether only people who belong to the event may enter it. */
export async function getEventAssociationPrivacy(
  eventId: Id,
): Promise<AxiosResponse<{ private: boolean }>> {
  if (!eventId) throw new Error('getEventAssociationPrivacy: no eventId');
  const path = `/api/v1/events/${encodeURIComponent(eventId)}/isPrivate`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  return withData(answer, { private: Boolean(recordOf(answer).private) });
}

/** Whether the organiser has an event that everybody may enter. Only a clear no counts as one. */
export async function getHasWLPublicEventsByGroup(): Promise<AxiosResponse<boolean>> {
  const path = `/api/v2/mobileApp/eventGroup/${WhiteLabelConfig.WLConfigId}/hasPublicEvent`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  return withData(answer, answer.data !== false);
}

/** The first record is the event's. An event without networking features has none. */
export async function getVenueConfig(
  accountId: Id,
  eventId: Id,
): Promise<AxiosResponse<VenueConfig[]>> {
  const [account, event] = [accountId, eventId].map(encodeURIComponent);
  const path = `/api/v1/vesk/accounts/${account}/events/${event}/vesks`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  const configs = answer.data ? listOf(answer).filter(isRecord) : [];
  return withData(answer, configs as VenueConfig[]);
}

/** The address of the person's badge timeline. */
export async function generateRivoUrl({
  eventId,
  magicLinkToken,
}: {
  eventId: Id;
  magicLinkToken?: string;
}): Promise<AxiosResponse<string>> {
  const path = `/mobile_app/${encodeURIComponent(eventId)}/auth/rivo/rivo_timeline_link`;
  const answer = await eventsInstance.post(path, { magicLinkToken });
  if (!/^https?:/.test(answer.data)) throw new Error('The answer is no link');
  return answer;
}
