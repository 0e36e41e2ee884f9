import { getSignedInEmail } from '@/api/credentials';
import { resolveShortLink } from '@/api/endpoints/shortLinks';
import { handleSilentSignIn } from '@/app/startup/silentSignIn';
import { getEventGroupSettings } from '@/events/services/groupSettings';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import type { DeepLinkQuery } from '@/foundation/deepLink/types';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { decodeQuery, parseQueryParams } from '@/foundation/links/parseQueryParams';
import { leadToLogin } from '@/foundation/navigation/goToLogin';
import type { RootNavigation } from '@/foundation/navigation/types';
import { HIDE_OVER_APP_LOADER, SHOW_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import { completeVerify, handleGoToEventDeepLink } from '@/login/actions';
import { stopVerificationRetry } from '@/login/services/verificationRetry';

const IGNORED_LINKS = ['type=nothing'];

export const shouldIgnoreDeepLink = (link?: string | null) =>
  IGNORED_LINKS.some((entry) => link?.includes(entry));

/** The full link behind a short one, or nothing. */
export async function translateShortToFullDynalink(link: string): Promise<string | undefined> {
  try {
    return await resolveShortLink(link);
  } catch (error) {
    onError({
      error,
      errorType: ERROR_TYPES.dynalinkError,
      msg: 'Failed to resolve Dynalinks short URL',
    });
    return undefined;
  }
}

/** The general app learns from the link whose look the sign-in takes on. */
export async function getEventGroupSettingsFromDeepLinkUrl(link: string) {
  const { eventGroupId } = parseQueryParams(link);
  if (eventGroupId) await getEventGroupSettings(String(eventGroupId));
}

/** Whoever is signed in gets a group's settings by entering it, and waits for none. */
async function getSettingsFor(link?: string | null) {
  const isSignedIn = Boolean(await getSignedInEmail());
  if (WhiteLabelConfig.isWL) {
    const settings = getEventGroupSettings(WhiteLabelConfig.WLConfigId);
    if (!isSignedIn) await settings;
  } else if (link && !isSignedIn) await getEventGroupSettingsFromDeepLinkUrl(link);
}

/** Leads where a link's query says. One that only opens the app leads nowhere. */
export function handleDeepLinks(linkData: DeepLinkQuery, navigation: RootNavigation) {
  const store = getStore();
  const keys = Object.keys(linkData);
  const hasNoMore = keys.every((key) => key === 'id') || linkData.type === 'appLevelLogin';
  if (hasNoMore) return false;
  if (linkData.type === 'goToEvent') {
    const { currentRoute } = store?.getState().appLoading ?? {};
    store?.dispatch(handleGoToEventDeepLink(navigation, currentRoute, linkData));
  } else {
    if (linkData.type === 'verifyUserDevice') stopVerificationRetry();
    store?.dispatch(completeVerify(linkData, navigation));
  }
  return true;
}

/** Says whether it leads anywhere. */
async function follow(link: string, navigation: RootNavigation) {
  const isShort = Object.keys(parseQueryParams(link)).length === 0;
  const full = isShort ? await translateShortToFullDynalink(link) : link;
  return full ? handleDeepLinks(decodeQuery(parseQueryParams(full)), navigation) : false;
}

/** Decides where a start leads: the link that launched the app says so, or else who is signed in. */
export async function handleInitialDynalink(link: string | null, navigation: RootNavigation) {
  try {
    const isOnline = (await networkValidator()) === true;
    const settings = isOnline ? getSettingsFor(link) : undefined;
    if (isOnline && link && !shouldIgnoreDeepLink(link)) {
      getStore()?.dispatch({ type: SHOW_OVER_APP_LOADER }); // before a stranger begins to type
      await settings;
      if (await follow(link, navigation)) return; // the flow lets the screen go
      getStore()?.dispatch({ type: HIDE_OVER_APP_LOADER });
    }
    await handleSilentSignIn(isOnline, navigation);
  } catch (error) {
    onError({ error, msg: 'Mobile #5 ==> Failed to handle deep link, app is closed' });
    leadToLogin(navigation);
  }
}

/** A link that reaches the running app. Says whether it leads anywhere. */
export async function handleLaterLink(link: string, navigation: RootNavigation) {
  try {
    if (shouldIgnoreDeepLink(link) || !(await networkValidator())) return;
    await getSettingsFor(link);
    const hasLed = await follow(link, navigation);
    if (!hasLed && !(await getSignedInEmail())) leadToLogin(navigation);
    return hasLed;
  } catch (error) {
    onError({ error, msg: 'Mobile #4 ==> Failed to handle deep link, app is open' });
  }
}
