import type { AxiosResponse } from 'axios';
import { isRecord, recordOf, withData } from '@/api/answers';
import { instance } from '@/api/clients';
import { ajaxRequest, callWithRefreshTokenWrapper } from '@/api/requests';
import type {
  AccountProfile,
  ProfileAttribute,
  UserSettings,
  VenueProfile,
} from '@/community/types';

/** The account of whoever is signed in. */
export async function getUserProfile(): Promise<AxiosResponse<AccountProfile>> {
  const answer = await callWithRefreshTokenWrapper(() => instance.get('/api/v2/userProfile'));
  const profile = recordOf(answer);
  if (!profile.id) throw new Error('The answer is no profile');
  return withData(answer, profile as AccountProfile);
}

/** A token by which the platform's web pages know the person. */
export async function getEmailAuthToken(): Promise<string> {
  const answer = await ajaxRequest({
    method: 'post',
    url: '/api/v2/userProfile/emailAuthToken',
  });
  if (!answer.data || typeof answer.data !== 'string') throw new Error('The answer is no token');
  return answer.data;
}

export async function getUserSettings(): Promise<UserSettings> {
  const answer = await ajaxRequest({
    method: 'get',
    url: '/api/v2/userProfile/userProfileSettings',
  });
  return recordOf(answer) as UserSettings;
}

/** The person's own entry in the people directory of an event. A POST without a body reads it. */
export async function getVenueUserProfile(eventId: number): Promise<VenueProfile> {
  const answer = await ajaxRequest({
    method: 'post',
    url: `/api/v2/people/events/${eventId}/user/details`,
  });
  return recordOf(answer) as VenueProfile;
}

async function readAttributes(eventId: number, list: 'profiles' | 'attributes') {
  const url = `/api/v2/people/events/${eventId}/${list}`;
  const { attributes } = recordOf(await ajaxRequest({ method: 'get', url }));
  return Array.isArray(attributes) ? attributes.filter(isRecord) : [];
}

/** The person's profile for an event, field by field. */
export const getUserNetworkingProfile = (eventId: number): Promise<ProfileAttribute[]> =>
  readAttributes(eventId, 'profiles');

/** The fields that the organiser defined for it. */
export const getUserNetworkingAttributes = (eventId: number) =>
  readAttributes(eventId, 'attributes');
