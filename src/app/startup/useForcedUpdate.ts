import { useEffect, useState } from 'react';
import { clearCreds } from '@/api/credentials';
import { getForceUpdateInfo } from '@/api/endpoints/appVersion';
import type { ForceUpdateInfo } from '@/api/records/appVersion';
import { openUpdate } from '@/app/openStorePage';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import { onError } from '@/foundation/errors/onError';
import { goToLogin } from '@/foundation/navigation/goToLogin';
import type { RootNavigation } from '@/foundation/navigation/types';
import {
  APP_LEVEL_LOGIN_TICKET_ID_STATUS,
  HIDE_OVER_APP_LOADER,
} from '@/foundation/store/actionTypes';
import { getStore } from '@/foundation/store/storeHandle';
import type { StoreAction } from '@/foundation/store/types';

export const hideOverAppLoader = (): StoreAction => ({ type: HIDE_OVER_APP_LOADER });

export const setAppLevelLoginTicketIdStatus = (isEnabled: boolean): StoreAction => ({
  type: APP_LEVEL_LOGIN_TICKET_ID_STATUS,
  payload: isEnabled,
});

const isTooOld = ({ appVersion }: ForceUpdateInfo) => AppConfig.appVersion < appVersion;

/** The answer of the server about this version of the app, once for each start. */
async function askForUpdate(navigation: RootNavigation): Promise<ForceUpdateInfo | undefined> {
  try {
    if (!(await networkValidator())) return undefined;
    const data = await getForceUpdateInfo();
    if (!data) return undefined;
    if (data.releaseDate && (await clearCreds(data.releaseDate))) goToLogin(navigation);
    if (isTooOld(data)) getStore()?.dispatch(hideOverAppLoader());
    getStore()?.dispatch(setAppLevelLoginTicketIdStatus(data.appLevelLoginTicketIdEnabled));
    return data;
  } catch (error) {
    onError({ error });
    return undefined;
  }
}

/** What the update dialog shows, if it has to. */
export function useForcedUpdate(navigation: RootNavigation) {
  const [answer, setAnswer] = useState<ForceUpdateInfo>();

  useEffect(() => {
    askForUpdate(navigation).then(setAnswer);
  }, [navigation]);

  return {
    showForceUpdate: answer !== undefined && isTooOld(answer),
    texts: answer,
    onAccept: openUpdate,
  };
}
