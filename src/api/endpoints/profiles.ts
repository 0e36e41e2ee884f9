import { goodOnes, read, token } from '@/api/answers';
import {
  AccountProfile,
  AttributeDefinitions,
  ProfileAttribute,
  UserSettings,
  VenueProfile,
} from '@/api/records/profiles';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';

const ACCOUNT = '/api/v2/userProfile';

const OwnAttributes = v.object({ attributes: goodOnes(ProfileAttribute) });

/** The account of whoever is signed in. */
export const getUserProfile = async (inGroup?: number | string) =>
  read(AccountProfile, await ajaxRequest({ method: 'get', url: ACCOUNT, inGroup }));

/** A token by which the platform's web pages know the person. */
export const getEmailAuthToken = async () =>
  read(token, await ajaxRequest({ method: 'post', url: `${ACCOUNT}/emailAuthToken` }));

export const getUserSettings = async () =>
  read(UserSettings, await ajaxRequest({ method: 'get', url: `${ACCOUNT}/userProfileSettings` }));

/** The person's own entry in the people directory of an event. A POST without a body reads it. */
export async function getVenueUserProfile(eventId: number) {
  const url = `/api/v2/people/events/${eventId}/user/details`;
  return read(VenueProfile, await ajaxRequest({ method: 'post', url }));
}

/** The person's profile for an event, field by field. */
export async function getUserNetworkingProfile(eventId: number) {
  const url = `/api/v2/people/events/${eventId}/profiles`;
  return read(OwnAttributes, await ajaxRequest({ method: 'get', url })).attributes;
}

/** The fields that the organiser defined for it. */
export async function getUserNetworkingAttributes(eventId: number) {
  const url = `/api/v2/people/events/${eventId}/attributes`;
  return read(AttributeDefinitions, await ajaxRequest({ method: 'get', url })).attributes;
}
