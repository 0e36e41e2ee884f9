import type { AxiosResponse } from 'axios';
import { updateConnectionInstance, updateVerificationConnectionInstance } from '@/api/clients';
import {
  addToEventGroupLoginCreds,
  getCurrentLogin,
  getVerificationTokensByEmailFromStorage,
  saveVerificationTokens,
} from '@/api/credentials';
import { readTokens, requestTokens } from '@/api/endpoints/tokens';
import { shouldApplyRetry } from '@/api/failures';
import type { VerificationTokens } from '@/api/types';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';

/** Null when the server refuses the old token. */
async function renew(refresh_token: string) {
  const ask = () => requestTokens({ grant_type: 'refresh_token', refresh_token });
  try {
    const answer = await ask();
    if (readTokens(answer.data)) return answer;
  } catch (failure) {
    if (!shouldApplyRetry(failure)) return null;
  }
  return ask(); // the answer was lost, or made no sense, such as a hotel's sign-in page
}

async function refreshGroupLogin() {
  const login = await getCurrentLogin();
  if (!login?.refresh_token) return null;
  const answer = await renew(login.refresh_token);
  const tokens = readTokens(answer?.data);
  // Whoever signed out or changed the group meanwhile must not get the old login back.
  const isCurrent = (await getCurrentLogin())?.refresh_token === login.refresh_token;
  if (tokens && isCurrent) {
    updateConnectionInstance(tokens.access_token);
    const renewed = { ...login, ...tokens };
    await addToEventGroupLoginCreds(renewed, login.email, login.password, login.eventGroupId);
  }
  return answer;
}

let refreshing: Promise<AxiosResponse | null> | undefined;

/**
 * Renews the login to the current event group, once for all who ask meanwhile. Never fails: the
 * refused call goes out again in any case, and its own failure tells what is wrong.
 */
export function refreshTokenRequest() {
  refreshing ??= refreshGroupLogin()
    .catch(() => null)
    .finally(() => {
      refreshing = undefined;
    });
  return refreshing;
}

export async function refreshVerificationTokenRequest(tokens?: VerificationTokens) {
  if (!tokens?.refresh_token) throw new Error('Missing refresh token');
  return renew(tokens.refresh_token);
}

/** Renews the grant of the current e-mail address. False when there is none to renew. */
export async function refreshDeviceGrant() {
  const email = await getCurrentEmail();
  const grant = email ? await getVerificationTokensByEmailFromStorage(email) : undefined;
  if (!email || !grant?.refresh_token) return false;
  const tokens = readTokens((await refreshVerificationTokenRequest(grant))?.data);
  if (tokens && (await getCurrentEmail()) === email) {
    updateVerificationConnectionInstance(tokens.access_token);
    await saveVerificationTokens({ ...grant, ...tokens }, email);
  }
  return true;
}
