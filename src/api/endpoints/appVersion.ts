import type { AxiosResponse } from 'axios';
import { isRecord, withData } from '@/api/answers';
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

const readInfo = (data: unknown): ForceUpdateInfo => {
  const answer: Partial<ForceUpdateInfo> = isRecord(data) ? data : {};
  return {
    ...answer,
    appVersion: Number(answer.appVersion) || 0,
    appLevelLoginTicketIdEnabled: Boolean(answer.appLevelLoginTicketIdEnabled),
  };
};

export async function getForceUpdateInfo(): Promise<AxiosResponse<ForceUpdateInfo>> {
  const answer = await ajaxRequest({
    method: 'get',
    url: '/api/v2/mobileApp/mobileAppVersion',
    data: { params: { groupId: WhiteLabelConfig.WLConfigId } },
  });
  return withData(answer, readInfo(answer.data));
}
