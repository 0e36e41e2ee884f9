import { getSignedInEmail } from '@/api/credentials';
import { resolveShortLink } from '@/api/endpoints/shortLinks';
import { getEventGroupSettings } from '@/api/groupSettings';
import { handleSilentSignIn } from '@/app/startup/silentSignIn';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import type { DeepLinkQuery } from '@/foundation/deepLink/types';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { decodeQuery, parseQueryParams } from '@/foundation/links/parseQueryParams';
import { sendLog } from '@/foundation/logging/clientLog';
import { maskSecrets } from '@/foundation/logging/masks';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import { LOGIN_STACK_SCREENS_NAMES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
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

/** For the look of the sign-in. Whoever is signed in gets a group's settings by entering it. */
export async function getEventGroupSettingsFromDeepLinkUrl(link: string) {
  const { eventGroupId } = parseQueryParams(link);
  if (eventGroupId && !(await getSignedInEmail()))
    await getEventGroupSettings(String(eventGroupId));
}

/** An organiser's app knows its group; the general one learns it from the link. */
const getSettingsFor = async (link?: string | null) => {
  if (WhiteLabelConfig.isWL) await getEventGroupSettings(WhiteLabelConfig.WLConfigId);
  else if (link) await getEventGroupSettingsFromDeepLinkUrl(link);
};

const isEmpty = (query: DeepLinkQuery) => Object.keys(query).length === 0;

/** Leads where a link's query says. */
export function handleDeepLinks(linkData: DeepLinkQuery, navigation: RootNavigation) {
  const store = getStore();
  try {
    const currentRoute = store?.getState().appLoading.currentRoute;
    const keys = Object.keys(linkData);
    const asksForLogin =
      keys.length === 0 ||
      (keys.length === 1 && keys[0] === 'id') ||
      linkData.type === 'appLevelLogin';

    if (asksForLogin) {
      if (currentRoute !== LOGIN_STACK_SCREENS_NAMES.LOGIN_BY_EMAIL) goToLogin(navigation);
    } else if (linkData.type === 'goToEvent') {
      store?.dispatch(handleGoToEventDeepLink(navigation, currentRoute, linkData));
    } else {
      if (linkData.type === 'verifyUserDevice') stopVerificationRetry();
      store?.dispatch(completeVerify(linkData, navigation));
    }
  } catch (error) {
    const msg = 'Mobile #6 ==> Error handling deep link linkData';
    sendLog({ msg, linkData: maskSecrets(linkData), error });
    onError({ error, customAction: () => goToLogin(navigation) });
  }
}

async function follow(link: string, navigation: RootNavigation) {
  let query = parseQueryParams(link);
  if (isEmpty(query)) {
    const full = await translateShortToFullDynalink(link);
    if (!full) return;
    query = parseQueryParams(full);
  }
  handleDeepLinks(decodeQuery(query), navigation);
}

/** The link that launched the app. Without one the person signs in silently. */
export async function handleInitialDynalink(link: string | null, navigation: RootNavigation) {
  try {
    const isOnline = (await networkValidator()) === true;
    if (!link) handleSilentSignIn(isOnline, navigation);
    if (shouldIgnoreDeepLink(link) || !isOnline) return;
    await getSettingsFor(link);
    if (link) await follow(link, navigation);
  } catch (error) {
    onError({ error, msg: 'Mobile #5 ==> Failed to handle deep link, app is closed' });
    goToLogin(navigation);
  }
}

/** A link that reaches the running app. */
export async function handleLaterLink(link: string, navigation: RootNavigation) {
  try {
    if (shouldIgnoreDeepLink(link) || !(await networkValidator())) return;
    await getSettingsFor(link);
    await follow(link, navigation);
  } catch (error) {
    onError({ error, msg: 'Mobile #4 ==> Failed to handle deep link, app is open' });
  }
}
