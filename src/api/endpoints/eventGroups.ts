import type { AxiosResponse } from 'axios';
import { goodOnesOrNone, read, withStatus } from '@/api/answers';
import { verificationInstance } from '@/api/clients';
import { getVerificationTokensByEmailFromStorage } from '@/api/credentials';
import { requestGroupTokens } from '@/api/endpoints/tokens';
import { EventGroup, GroupSettings } from '@/api/records/eventGroups';
import { AccountProfile } from '@/api/records/profiles';
import { TokenSet } from '@/api/records/tokens';
import { ajaxRequest, callWithRefreshVerificationTokenWrapper } from '@/api/requests';
import * as v from '@/api/valibot';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

type Id = number | string;

const Groups = goodOnesOrNone(EventGroup);
/** A single group comes without a list around it. */
const OwnGroups = v.pipe(
  v.unknown(),
  v.transform((body) => (body ? [body].flat() : [])),
  Groups,
);

/** Calls in the name of the address that is confirmed on this device. */
async function callAsDevice(request: () => Promise<AxiosResponse>) {
  const answer = await callWithRefreshVerificationTokenWrapper(request);
  if (!answer) throw new Error('This device holds no grant for an address');
  return answer;
}

/** The groups of the confirmed address, with the person's events in each. */
export async function getAssociatedSpaceAndEvents(): Promise<EventGroup[]> {
  const params = { groupIds: WhiteLabelConfig.WLConfigId };
  const answer = await callAsDevice(() => verificationInstance.get('/eventGroups', { params }));
  return read(OwnGroups, answer);
}

/** The organiser's groups with all their events, also those that the person has no ticket for. */
export async function getWLEventsByGroupId(): Promise<EventGroup[]> {
  const answer = await ajaxRequest({
    method: 'get',
    url: '/api/v2/mobileApp/eventsGroups',
    data: { params: { groupIds: WhiteLabelConfig.WLConfigId } },
  });
  return read(Groups, answer);
}

/** Nothing while the server has none to give. */
export async function fetchGroupSettings(id: Id, inGroup?: Id) {
  const url = '/api/v2/mobileApp';
  const answer = await ajaxRequest({ method: 'get', url, data: { params: { id } }, inGroup });
  return answer.status === 200 ? read(GroupSettings, answer) : undefined;
}

const attach = (path: string, params: object) =>
  callAsDevice(() => verificationInstance.post(path, undefined, { params }));

/** Gives the person as the group knows them from now on. */
export const attachUserToEventGroup = async (eventGroup: Id) =>
  read(AccountProfile, await attach('/attachToEventGroup', { eventGroup }));

export const attachUserToEvent = (eventId: Id) => attach('/attachToEvent', { eventId });

/** The person's first login to a group. */
export async function getEventGroupTokens({
  email,
  eventGroupId,
}: {
  email: string;
  eventGroupId: Id;
}): Promise<TokenSet> {
  if (!email || !eventGroupId) throw new Error('Missing email or eventGroupId');
  const answer = await callAsDevice(async () => {
    const grant = await getVerificationTokensByEmailFromStorage(email); // anew after a refresh
    if (!grant?.access_token) throw new Error('Malformed tokens: no access_token');
    return requestGroupTokens(eventGroupId, grant);
  });
  return read(TokenSet, withStatus(200, answer));
}
