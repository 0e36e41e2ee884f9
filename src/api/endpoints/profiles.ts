import { read, token } from '@/api/answers';
import {
  AccountProfile,
  AttributeDefinitions,
  HeldAccount,
  HeldAttributes,
  HeldVenueProfile,
  OwnAttributes,
  UserSettings,
  VenueProfile,
} from '@/api/records/profiles';
import { ajaxRequest } from '@/api/requests';

const ACCOUNT = '/api/v2/userProfile';

/** The account of whoever is signed in. */
export const getUserProfile = async (inGroup?: number | string) =>
  read(AccountProfile, await ajaxRequest({ method: 'get', url: ACCOUNT, inGroup }));

/** The same for a save, with all that the server has. */
export const getHeldAccount = async (inGroup?: number | string) =>
  read(HeldAccount, await ajaxRequest({ method: 'get', url: ACCOUNT, inGroup }));

/** Saves it whole. A text that is left out is empty from then on. */
export const updateUserProfile = async (data: object, inGroup?: number | string) =>
  read(AccountProfile, await ajaxRequest({ method: 'put', url: ACCOUNT, data, inGroup }));

/** A token by which the platform's web pages know the person. */
export const getEmailAuthToken = async () =>
  read(token, await ajaxRequest({ method: 'post', url: `${ACCOUNT}/emailAuthToken` }));

export const getUserSettings = async () =>
  read(UserSettings, await ajaxRequest({ method: 'get', url: `${ACCOUNT}/userProfileSettings` }));

export const updateUserSettings = async (settings: UserSettings) =>
  read(
    UserSettings,
    await ajaxRequest({ method: 'put', url: `${ACCOUNT}/userSettings`, data: settings }),
  );

const entryOf = (eventId: number) => `/api/v2/people/events/${eventId}/user/details`;

/** The person's own entry in the people directory of an event. A POST without a body reads it. */
export const getVenueUserProfile = async (eventId: number) =>
  read(VenueProfile, await ajaxRequest({ method: 'post', url: entryOf(eventId) }));

/** The same for a save, with all that the server has. */
export const getHeldVenueProfile = async (eventId: number) =>
  read(HeldVenueProfile, await ajaxRequest({ method: 'post', url: entryOf(eventId) }));

export const updateVenueUserProfile = (eventId: number, data: object) =>
  ajaxRequest({ method: 'put', url: entryOf(eventId), data });

const ownAttributesOf = (eventId: number) => `/api/v2/people/events/${eventId}/profiles`;

/** The person's profile for an event, field by field. */
export const getUserNetworkingProfile = async (eventId: number) =>
  read(OwnAttributes, await ajaxRequest({ method: 'get', url: ownAttributesOf(eventId) }))
    .attributes;

/** The same for a save, with all that the server has. */
export const getHeldAttributes = async (eventId: number) =>
  read(HeldAttributes, await ajaxRequest({ method: 'get', url: ownAttributesOf(eventId) }));

/** Saves it whole: a field that is left out is gone. */
export const updateUserNetworkingProfile = async (eventId: number, data: HeldAttributes) =>
  read(OwnAttributes, await ajaxRequest({ method: 'put', url: ownAttributesOf(eventId), data }))
    .attributes;

/** The fields that the organiser defined for it. */
export async function getUserNetworkingAttributes(eventId: number) {
  const url = `/api/v2/people/events/${eventId}/attributes`;
  return read(AttributeDefinitions, await ajaxRequest({ method: 'get', url })).attributes;
}
