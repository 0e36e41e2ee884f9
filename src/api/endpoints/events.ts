import type { AxiosResponse } from 'axios';
import { recordOf, withData } from '@/api/answers';
import { nonAuthenticatedInstance } from '@/api/clients';
import { withOneRepeat } from '@/api/failures';

/** Whether only people who belong to the event may enter it. */
export async function getEventAssociationPrivacy(
  eventId: number | string,
): Promise<AxiosResponse<{ private: boolean }>> {
  if (!eventId) throw new Error('getEventAssociationPrivacy: no eventId');
  const path = `/api/v1/events/${encodeURIComponent(eventId)}/isPrivate`;
  const answer = await withOneRepeat(() => nonAuthenticatedInstance.get(path));
  return withData(answer, { private: Boolean(recordOf(answer).private) });
}

/** Mails the person a list of their events. */
export async function appLevelLogin(emailAddress: string) {
  if (!emailAddress) throw new Error('Missing email');
  return withOneRepeat(() =>
    nonAuthenticatedInstance.put(
      '/api/v2/userProfile/sendEmailWithEventsByEmailAddress',
      undefined,
      { params: { emailAddress } },
    ),
  );
}
