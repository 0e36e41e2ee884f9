import type { AxiosResponse } from 'axios';
import { isRecord, maskValues, readTokens, recordOf, withData } from '@/api/answers';
import { verificationInstance } from '@/api/clients';
import { getVerificationTokensByEmailFromStorage } from '@/api/credentials';
import { requestTokens } from '@/api/endpoints/tokens';
import { callWithRefreshVerificationTokenWrapper } from '@/api/requests';
import type { TokenSet } from '@/api/types';
import type { EventGroup } from '@/events/types';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

type Id = number | string;

const isGroup = (group: unknown): group is EventGroup => isRecord(group) && Boolean(group.configId);

/** A single group comes without a list around it. */
const readGroups = (answer: AxiosResponse) =>
  (Array.isArray(answer.data) ? answer.data : [recordOf(answer)]).filter(isGroup);

/** The groups of the confirmed address, with the person's events in each. */
export async function getAssociatedSpaceAndEvents(): Promise<AxiosResponse<EventGroup[]> | null> {
  const params = { groupIds: WhiteLabelConfig.WLConfigId };
  const answer = await callWithRefreshVerificationTokenWrapper(() =>
    verificationInstance.get('/eventGroups', { params }),
  );
  return answer && withData(answer, readGroups(answer));
}

export const attachUserToEventGroup = (eventGroup: Id) =>
  callWithRefreshVerificationTokenWrapper(() =>
    verificationInstance.post('/attachToEventGroup', undefined, { params: { eventGroup } }),
  );

export const attachUserToEvent = (eventId: Id) =>
  callWithRefreshVerificationTokenWrapper(() =>
    verificationInstance.post('/attachToEvent', undefined, { params: { eventId } }),
  );

/** The person's login to a group, in exchange for the grant of their address. */
export async function getEventGroupTokens({
  email,
  eventGroupId,
}: {
  email: string;
  eventGroupId: Id;
}): Promise<TokenSet | null> {
  if (!email || !eventGroupId) throw new Error('Missing email or eventGroupId');
  const answer = await callWithRefreshVerificationTokenWrapper(async () => {
    const grant = await getVerificationTokensByEmailFromStorage(email); // anew after a refresh
    if (!grant?.access_token) throw new Error(`Malformed tokens: ${maskValues(grant)}`);
    return requestTokens({
      grant_type: 'user_event_group',
      event_group: eventGroupId,
      access_token: grant.access_token,
    });
  });
  if (!answer) return null;
  const tokens = readTokens(answer.data);
  if (answer.status !== 200 || !tokens) {
    const { status, data } = answer;
    throw new Error(`Malformed response from getGroupToken: ${status} ${maskValues(data)}`);
  }
  return tokens;
}
