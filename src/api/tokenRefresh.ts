import { updateConnectionInstance, updateVerificationConnectionInstance } from '@/api/clients';
import {
  addToEventGroupLoginCreds,
  getCallingGroupId,
  getCurrentEventGroupId,
  getEventGroupTokensFromStorage,
  getVerificationTokensByEmailFromStorage,
  saveVerificationTokens,
  signOutRefused,
} from '@/api/credentials';
import { requestDeviceTokens } from '@/api/endpoints/devices';
import { readTokens, requestGroupTokens, requestTokens } from '@/api/endpoints/tokens';
import { isRefusal, shouldApplyRetry } from '@/api/failures';
import type { TokenSet } from '@/api/records/tokens';
import type { VerificationTokens } from '@/api/types';
import { getSaltedPassword } from '@/foundation/identity/deviceIdentity';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { isSameId } from '@/foundation/utilities/isSameId';

// A login to a group is renewed by its refresh token, else by the device's grant. That one by its
// own refresh token, else by the device's secret. Only a refusal leads on to the next way, and the
// last one to the login page: any other failure leaves all that is stored as it is.

type Ask = () => Promise<{ data: unknown }>;

async function askOnce(ask: Ask): Promise<TokenSet | null | undefined> {
  try {
    return readTokens((await ask()).data);
  } catch (failure) {
    if (isRefusal(failure)) return null;
    throw failure;
  }
}

/**
 * Null when the server refuses; fails when it has said neither yes nor no. Asks again when the
 * answer was lost or made no sense, such as a hotel's sign-in page.
 */
async function askFor(ask: Ask): Promise<TokenSet | null> {
  let tokens = await askOnce(ask).catch((failure) => {
    if (!shouldApplyRetry(failure)) throw failure;
  });
  if (tokens === undefined) tokens = await askOnce(ask);
  if (tokens === undefined) throw new Error('The answer holds no token');
  return tokens;
}

const refresh = async ({ refresh_token }: Partial<VerificationTokens> = {}) =>
  refresh_token
    ? askFor(() => requestTokens({ grant_type: 'refresh_token', refresh_token }))
    : null;

const running = new Map<string, Promise<TokenSet | null>>();

/** One renewal serves all who ask for it meanwhile. */
function shared(name: string, renew: () => Promise<TokenSet | null>) {
  const renewal = running.get(name) ?? renew().finally(() => running.delete(name));
  running.set(name, renewal);
  return renewal;
}

async function renewDeviceGrant() {
  const email = await getCurrentEmail();
  const grant = email && (await getVerificationTokensByEmailFromStorage(email));
  if (!grant) return null;
  const tokens =
    (await refresh(grant)) ??
    (await askFor(() => requestDeviceTokens(email, getSaltedPassword(email))));
  // Whoever signed out meanwhile must not get the old grant back, nor cost the next one theirs.
  const held = await getVerificationTokensByEmailFromStorage(email);
  if (held?.access_token !== grant.access_token) return held ?? null;
  if (tokens) {
    updateVerificationConnectionInstance(tokens.access_token);
    await saveVerificationTokens({ ...grant, ...tokens }, email);
  } else await signOutRefused();
  return tokens;
}

/** Renews the grant of the current e-mail address. Null when there is none, or none any more. */
export const refreshDeviceGrant = () => shared('device', renewDeviceGrant);

async function signInAnew(eventGroupId: number | string) {
  const grant = await refreshDeviceGrant();
  if (!grant) throw new Error('This device holds no grant for an address');
  return askFor(() => requestGroupTokens(eventGroupId, grant));
}

async function renewGroupLogin(id: number | string) {
  const email = await getCurrentEmail();
  const login = await getEventGroupTokensFromStorage(id); // none if the stored ones are damaged
  const tokens = (await refresh(login)) ?? (await signInAnew(id));
  const held = await getEventGroupTokensFromStorage(id);
  if (!email || (await getCurrentEmail()) !== email) return null;
  if (held?.access_token !== login?.access_token) return null;
  if (tokens) {
    const isCalling = isSameId(await getCallingGroupId(), id);
    if (isCalling) updateConnectionInstance(tokens.access_token);
    await addToEventGroupLoginCreds({ ...login, ...tokens }, email, login?.password ?? null, id);
  } else if (login && isSameId(await getCurrentEventGroupId(), id)) await signOutRefused();
  return tokens;
}

/**
 * Renews the login to an event group, by default to that of calls. Never fails: the refused call
 * goes out again in any case, and its own failure tells what is wrong.
 */
export async function refreshTokenRequest(eventGroupId?: number | string) {
  try {
    const id = eventGroupId ?? (await getCallingGroupId());
    return id ? await shared(`group ${id}`, () => renewGroupLogin(id)) : null;
  } catch {
    return null;
  }
}
