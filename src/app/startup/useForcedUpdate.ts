/*
 * Asks the server which version the app must have, and acts on the answer: it may clear
 * credentials, hide the loader, store the ticket login status and show the update dialog. A
 * recursive timer in `useForcedUpdate` runs `ask`, which counts the turns online and calls
 * `askForUpdate` on those that are due. What that returns becomes the hook's state, and decides
 * whether the timer goes on.
 */
import { useRef, useState } from 'react';
import { clearCreds } from '@/api/credentials';
import { getForceUpdateInfo } from '@/api/endpoints/appVersion';
import type { ForceUpdateInfo } from '@/api/records/appVersion';
import { openUpdate } from '@/app/openStorePage';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import { mayComeLater } from '@/foundation/errors/connectionFailure';
import { onError } from '@/foundation/errors/onError';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import type { RootNavigation } from '@/foundation/navigation/types';
import {
  APP_LEVEL_LOGIN_TICKET_ID_STATUS,
  HIDE_OVER_APP_LOADER,
} from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { StoreAction } from '@/foundation/store/types';
import { isDue } from '@/foundation/utilities/isDue';

export const hideOverAppLoader = (): StoreAction => ({ type: HIDE_OVER_APP_LOADER });

export const setAppLevelLoginTicketIdStatus = (isEnabled: boolean): StoreAction => ({
  type: APP_LEVEL_LOGIN_TICKET_ID_STATUS,
  payload: isEnabled,
});

/**
 * The same version is recent enough: 7 < 7 is false, 6 < 7 is true.
 */
const isTooOld = ({ appVersion }: ForceUpdateInfo) => AppConfig.appVersion < appVersion;

/** Milliseconds until a lost answer is asked for again. */
const PAUSE = 10_000;

/** What the server says of this version of the app. Null when it says nothing, not even later. */
async function askForUpdate(navigation: RootNavigation, report: (error: unknown) => void) {
  try {
    const data = await getForceUpdateInfo();
    if (!data) return null;
    if (data.releaseDate && (await clearCreds(data.releaseDate))) goToLogin(navigation);
    if (isTooOld(data)) getStore()?.dispatch(hideOverAppLoader());
    getStore()?.dispatch(setAppLevelLoginTicketIdStatus(data.appLevelLoginTicketIdEnabled));
    return data;
  } catch (error) {
    report(error);
    // Undefined keeps the hook asking, null ends it. An error from `clearCreds` lands here as
    // well.
    return mayComeLater(error) ? undefined : null;
  }
}

/** What the update dialog shows, if it has to. Asked once for each start, until the answer comes. */
export function useForcedUpdate(navigation: RootNavigation) {
  const [answer, setAnswer] = useState<ForceUpdateInfo | null>();
  // Not set back while the hook is mounted, so later failures of the same start go unreported.
  const hasFailed = useRef(false);
  const tellOnce = (error: unknown) => {
    if (!hasFailed.current) onError({ error });
    hasFailed.current = true;
  };
  const turn = useRef(0); // on this line
  async function ask() {
    const isOnline = await networkValidator();
    // An offline turn starts the count over, so the first one back online is turn 1 again.
    turn.current = isOnline ? turn.current + 1 : 0;
    if (isOnline && isDue(turn.current)) setAnswer(await askForUpdate(navigation, tellOnce));
  }
  // Only undefined keeps the pause; null and a record both stop the timer.
  useRecursiveTimeout(ask, answer === undefined ? PAUSE : null, true);

  return {
    showForceUpdate: Boolean(answer && isTooOld(answer)),
    texts: answer ?? undefined,
    onAccept: openUpdate,
  };
}
