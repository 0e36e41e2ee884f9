import { read } from '@/api/answers';
import { loginInstance } from '@/api/clients';
import { requestTokens } from '@/api/endpoints/tokens';
import { statusOf, withOneRepeat } from '@/api/failures';
import * as v from '@/api/valibot';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { getAppDeviceId, getHashedDeviceId } from '@/foundation/identity/deviceIdentity';
import { sendLog } from '@/foundation/logging/clientLog';
import { getMPDistinctId } from '@/foundation/tracking/tracking';

/** Under which name the server knows this device. The stores' reviewers share one. */
export const getDeviceId = (email: string) =>
  email === AppConfig.approvalEmail ? AppConfig.approvalDeviceName : getAppDeviceId(email);

/** A first refusal with 400 means that the buyer has not said yet whose tickets these are. */
const explainRefusal = (failure: unknown) =>
  statusOf(failure) === 400 ? { buyerHasUnassignedTickets: true } : failure;

const Registration = v.object({ registered: v.boolean() });

/** Whether the address holds a registration, in an organiser's app: with this organiser. */
export async function isEmailAssociated(email: string) {
  if (!email) throw new Error('No email');
  const params = { email, groupIds: WhiteLabelConfig.WLConfigId };
  const answer = await withOneRepeat(
    () => loginInstance.post('/isRegistered', {}, { params }),
    explainRefusal,
  );
  return read(Registration, answer).registered;
}

/** The device's grant for this address. Refused with 401 until the device is registered. */
export const requestDeviceTokens = (email: string, password: string) =>
  requestTokens({ grant_type: 'device', username: `${getDeviceId(email)}/${email}`, password });

export async function getVerificationTokenByDevice({
  email,
  secret,
}: {
  email: string;
  secret: string;
}) {
  if (!email || !secret) throw new Error('getVerificationTokenByDevice: No email or no secret');
  return withOneRepeat(() => requestDeviceTokens(email, secret));
}

async function describeDevice(email: string, password: string) {
  const deviceName = getDeviceId(email);
  const mixpanelDistinctId = await getMPDistinctId().catch(() => {
    // Nobody is kept from signing in by a missing number of the statistics.
    sendLog(
      `Mobile ==> Error requesting device verification - missing device id: ${getHashedDeviceId()} or mPDistinctId: undefined`,
    );
    return undefined;
  });
  return {
    deviceName,
    email,
    password,
    mixpanelDistinctId,
    ...(WhiteLabelConfig.isWL && { eventGroupId: WhiteLabelConfig.WLConfigId }),
  };
}

/** Has the server send a confirmation mail for this device. Also the way to get another one. */
export async function requestDeviceVerification(email: string, password: string) {
  if (!email || !password) throw new Error('Missing email or secret');
  const body = await describeDevice(email, password);
  return withOneRepeat(() => loginInstance.post('/registerDevice', body));
}

/** Registers the device at once, for somebody who knows the number of their ticket. */
export async function requestDeviceByTicketVerification(
  email: string,
  password: string,
  ticketId: string,
) {
  if (!email || !password || !ticketId) throw new Error('Missing email or secret or ticketId');
  const body = { ...(await describeDevice(email, password)), ticketId };
  return withOneRepeat(() => loginInstance.post('/registerDeviceByTicketId', body), explainRefusal);
}

/** Confirms a device with the token from its mail. */
export async function verifyDevice(token: string) {
  if (!token) throw new Error('verifyDevice, no token');
  return withOneRepeat(() => loginInstance.post('/verifyDevice', {}, { params: { token } }));
}
