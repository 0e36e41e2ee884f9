import { forgetBearers, updateVerificationConnectionInstance } from '@/api/clients';
import { getVerificationTokenByDevice } from '@/api/endpoints/devices';
import { readTokens } from '@/api/endpoints/tokens';
import type { TokenSet } from '@/api/records/tokens';
import { secureMap } from '@/api/secureMap';
import type { EventGroupLogin, VerificationTokens } from '@/api/types';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { getSaltedPassword } from '@/foundation/identity/deviceIdentity';
import { sendLog } from '@/foundation/logging/clientLog';
import {
  deleteCredentialItem,
  getCurrentEmail,
  readCredentialItem,
  writeCredentialItem,
} from '@/foundation/storage/credentialItems';
import {
  CLEAN_STORE,
  SET_CURRENT_EMAIL,
  SET_EMAIL_MAGIC_LINK_TOKEN,
  TOGGLE_VERIFICATION_TOKEN_VALIDITY,
  USER_AUTHENTICATED,
} from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { StoreAction } from '@/foundation/store/types';

type GroupId = number | string;

/** By event-group id. */
const groupLogins = secureMap<EventGroupLogin>(AppConfig.loginCredsKey);
/** By e-mail address. */
const deviceGrants = secureMap<VerificationTokens>(AppConfig.verificationTokenKey);

const reportStorage = (error: unknown) => onError({ error, errorType: ERROR_TYPES.storageError });

const dispatchToStore = (action: StoreAction) => getStore()?.dispatch(action);

/** Runs a step whose failure is told to the person or the log, and to the caller. */
async function reporting<Result>(report: (error: unknown) => void, step: () => Promise<Result>) {
  try {
    return await step();
  } catch (error) {
    report(error);
    throw error;
  }
}

// The login to each event group

export async function addToEventGroupLoginCreds(
  tokens: TokenSet,
  email: string,
  password: string | null,
  eventGroupId: GroupId,
): Promise<true | undefined> {
  try {
    const login = { ...tokens, email, password, eventGroupId, auth_date: Date.now() };
    await groupLogins.set(eventGroupId, login);
    return true;
  } catch (error) {
    reportStorage(error);
    return undefined;
  }
}

export const getEventGroupTokensFromStorage = (
  eventGroupId: GroupId,
): Promise<EventGroupLogin | undefined> => groupLogins.get(eventGroupId);

/** The group of the held event; without one, that which the person was in last. */
export const getCurrentEventGroupId = async (): Promise<string | undefined> =>
  getStore()?.getState().eventData.eventGroupId ||
  reporting(reportStorage, () => readCredentialItem(AppConfig.currentEventGroup));

/**
 * The group in whose name calls go out: the current one. Before the first event it is any of the
 * person's, since all that can be asked for then belongs to their account.
 */
export const getCallingGroupId = async (): Promise<GroupId | undefined> =>
  (await getCurrentEventGroupId()) ||
  getStore()?.getState().eventGroups.eventGroups.at(0)?.configId;

/** The login with which calls go out, if there is one. */
export async function getCurrentLogin() {
  const eventGroupId = await getCallingGroupId();
  return eventGroupId ? getEventGroupTokensFromStorage(eventGroupId) : undefined;
}

export const setCurrentEventGroupId = (eventGroupId?: GroupId | null): Promise<true> =>
  reporting(
    (error) => onError({ error }),
    async () => {
      await writeCredentialItem(AppConfig.currentEventGroup, String(eventGroupId ?? ''));
      return true as const;
    },
  );

// The e-mail address, and what the server granted it on this device

export const setCurrentEmail = (email: string) =>
  reporting(
    (error) => onError({ error }),
    async () => {
      if (!email) {
        const problem = 'Mobile - #15 setCurrentEmail is undefined';
        sendLog(problem);
        throw new Error(problem);
      }
      await writeCredentialItem(AppConfig.currentEmailKey, email);
      dispatchToStore({ type: SET_CURRENT_EMAIL, payload: email });
      // Web pages knew the last address by this.
      const payload = { emailMagicLinkToken: '' };
      dispatchToStore({ type: SET_EMAIL_MAGIC_LINK_TOKEN, payload });
    },
  );

export async function saveVerificationTokens(
  { access_token, refresh_token }: VerificationTokens,
  email: string,
) {
  try {
    await deviceGrants.set(email, { access_token, refresh_token });
    dispatchToStore({ type: USER_AUTHENTICATED });
  } catch (error) {
    reportStorage(error);
  }
}

export const getVerificationTokensByEmailFromStorage = (
  email: string,
): Promise<VerificationTokens | undefined> => deviceGrants.get(email);

/** The grant of the current address, once this device is confirmed for it. */
export async function getCurrentGrant() {
  const email = await getCurrentEmail();
  return email ? getVerificationTokensByEmailFromStorage(email) : undefined;
}

/** The current address, once this device is confirmed for it. */
export async function getSignedInEmail() {
  const email = await getCurrentEmail();
  return email && (await getVerificationTokensByEmailFromStorage(email)) ? email : undefined;
}

/**
 * Asks whether the server lets this address in on this device, which changes nothing yet. Nothing
 * comes back when it does without saying how.
 */
export async function askForGrant(email: string): Promise<TokenSet | undefined> {
  const secret = getSaltedPassword(email);
  return readTokens((await getVerificationTokenByDevice({ email, secret })).data);
}

async function takeUpGrant(email: string, tokens: TokenSet) {
  updateVerificationConnectionInstance(tokens.access_token);
  await saveVerificationTokens(tokens, email);
}

/** Renews the grant of whoever is signed in. */
export async function getVerificationTokensByEmail(email: string): Promise<TokenSet | undefined> {
  const tokens = await askForGrant(email);
  if (tokens) await takeUpGrant(email, tokens);
  return tokens;
}

/** Signs in. Whoever was in gives way only now that there is a grant for the new one. */
export async function signInAs(email: string, tokens: TokenSet) {
  await deleteCredentials(undefined, false);
  await takeUpGrant(email, tokens);
  await setCurrentEmail(email);
}

// Signing out

/** The current event group may stay, so that the next sign-in leads back to it. */
export const deleteCredentials = (dispatch = dispatchToStore, keepCurrentGroup = true) =>
  reporting(reportStorage, async () => {
    await Promise.all([
      deleteCredentialItem(AppConfig.currentEmailKey),
      deviceGrants.remove(),
      groupLogins.remove(),
      !keepCurrentGroup && deleteCredentialItem(AppConfig.currentEventGroup),
    ]);
    forgetBearers();
    dispatch({ type: CLEAN_STORE });
  });

/** The server no longer knows this device, or the person in their group. */
export async function signOutRefused() {
  await deleteCredentials(undefined, false);
  const payload = { isInvalidVerificationToken: true };
  dispatchToStore({ type: TOGGLE_VERIFICATION_TOKEN_VALIDITY, payload });
}

/**
 * Signs out whoever signed in to any group before this date, and tells whether it did. A date that
 * can't be read signs nobody out.
 */
export async function clearCreds(date: string | number | Date): Promise<boolean> {
  const limit = new Date(date).getTime();
  const logins = Object.values(await groupLogins.readAll());
  if (!logins.some(({ auth_date }) => auth_date < limit)) return false;
  await deleteCredentials().catch(() => {}); // it has reported that itself
  return true;
}
