import type { AxiosResponse } from 'axios';
import { isRecord, listOf, maskValues, readTokens, recordOf, withData } from '@/api/answers';
import { verificationInstance } from '@/api/clients';
import { getVerificationTokensByEmailFromStorage } from '@/api/credentials';
import { requestTokens } from '@/api/endpoints/tokens';
import { ajaxRequest, callWithRefreshVerificationTokenWrapper } from '@/api/requests';
import type { TokenSet } from '@/api/types';
import type { AccountProfile } from '@/community/types';
import type { EventGroup } from '@/events/types';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

type Id = number | string;

const isGroup = (group: unknown): group is EventGroup => isRecord(group) && Boolean(group.configId);

/** A single group comes without a list around it. */
const readGroups = (answer: AxiosResponse) =>
  (Array.isArray(answer.data) ? answer.data : [recordOf(answer)]).filter(isGroup);

/** Calls in the name of the address that is confirmed on this device. */
async function callAsDevice(request: () => Promise<AxiosResponse>) {
  const answer = await callWithRefreshVerificationTokenWrapper(request);
  if (!answer) throw new Error('This device holds no grant for an address');
  return answer;
}

/** The groups of the confirmed address, with the person's events in each. */
export async function getAssociatedSpaceAndEvents(): Promise<AxiosResponse<EventGroup[]>> {
  const params = { groupIds: WhiteLabelConfig.WLConfigId };
  const answer = await callAsDevice(() => verificationInstance.get('/eventGroups', { params }));
  return withData(answer, readGroups(answer));
}

/** The organiser's groups with all their events, also those that the person has no ticket for. */
export async function getWLEventsByGroupId(): Promise<EventGroup[]> {
  const answer = await ajaxRequest({
    method: 'get',
    url: '/api/v2/mobileApp/eventsGroups',
    data: { params: { groupIds: WhiteLabelConfig.WLConfigId } },
  });
  return listOf(answer).filter(isGroup);
}

const attach = (path: string, params: object) =>
  callAsDevice(() => verificationInstance.post(path, undefined, { params }));

/** Gives the person as the group knows them from now on. */
export const attachUserToEventGroup = async (eventGroup: Id) =>
  recordOf(await attach('/attachToEventGroup', { eventGroup })) as AccountProfile;

export const attachUserToEvent = (eventId: Id) => attach('/attachToEvent', { eventId });

/** The person's login to a group, in exchange for the grant of their address. */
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
    if (!grant?.access_token) throw new Error(`Malformed tokens: ${maskValues(grant)}`);
    return requestTokens({
      grant_type: 'user_event_group',
      event_group: eventGroupId,
      access_token: grant.access_token,
    });
  });
  const tokens = readTokens(answer.data);
  if (answer.status !== 200 || !tokens) {
    const { status, data } = answer;
    throw new Error(`Malformed response from getGroupToken: ${status} ${maskValues(data)}`);
  }
  return tokens;
}
