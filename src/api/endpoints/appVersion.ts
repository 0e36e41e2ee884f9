/*
 * Asks the server for the update info of this app's group.
 */
import { read } from '@/api/answers';
import { ForceUpdateInfo } from '@/api/records/appVersion';
import { ajaxRequest } from '@/api/requests';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

/** Nothing while the server has no word on it. */
export async function getForceUpdateInfo() {
  const answer = await ajaxRequest({
    method: 'get',
    url: '/api/v2/mobileApp/mobileAppVersion',
    data: { params: { groupId: WhiteLabelConfig.WLConfigId } },
  });
  // An answer with another status gives undefined, and its body is not parsed.
  return answer.status === 200 ? read(ForceUpdateInfo, answer) : undefined;
}
