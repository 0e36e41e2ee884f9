import type { AxiosResponse } from 'axios';
import { recordOf, withData } from '@/api/answers';
import { ajaxRequest } from '@/api/requests';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

export type ForceUpdateInfo = {
  /** An app with a lower number has to be updated. */
  appVersion: number;
  /** Logins older than this are void. */
  releaseDate?: string | number;
  appLevelLoginTicketIdEnabled: boolean;
  title?: string;
  text?: string;
};

const readInfo = (info: Partial<ForceUpdateInfo>): ForceUpdateInfo => ({
  ...info,
  appVersion: Number(info.appVersion) || 0,
  appLevelLoginTicketIdEnabled: Boolean(info.appLevelLoginTicketIdEnabled),
});

export async function getForceUpdateInfo(): Promise<AxiosResponse<ForceUpdateInfo>> {
  const answer = await ajaxRequest({
    method: 'get',
    url: '/api/v2/mobileApp/mobileAppVersion',
    data: { params: { groupId: WhiteLabelConfig.WLConfigId } },
  });
  return withData(answer, readInfo(recordOf(answer)));
}
