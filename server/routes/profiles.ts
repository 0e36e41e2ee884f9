/*
 * Reads and changes what a person shows of themselves: the account, the settings and a profile per
 * event. Changes land in the world's objects, and most handlers answer with the state after the
 * change. Uploaded pictures go into `world.uploads`, where the picture route finds them.
 */
import { Answer } from '../http/answer';
import type { Call } from '../http/call';
import { readMultipart } from '../http/multipart';
import { pictureType } from '../http/pictureType';
import { deviceOrGroup, group, open, type Routes } from '../http/routes';
import {
  eventProfile,
  saveAttributes,
  saveVenueProfile,
  showPicture,
  venueProfile,
} from '../services/eventProfiles';
import { saveAccount } from '../services/people';
import type {
  AccountProfile,
  PeopleProfile,
  ProfileAttribute,
  UserSettings,
  VenueProfile,
} from '../world/records';

type Attributes = { attributes: ProfileAttribute[] };

/** Keeps an uploaded picture and gives its address. What it is, its content says. */
function keepPicture({ world, bytes }: Call, part: string): string {
  // Both checks come before the store, so a refused upload uses up no id.
  const file = readMultipart(bytes).find(({ name }) => name === part);
  if (!file) throw refusedUpload(`The upload has no part "${part}"`);
  const type = pictureType(file.bytes);
  if (!type) throw refusedUpload('Invalid image file');
  // The path without the host is also the key in `world.uploads`, because the picture route looks
  // up the request path. With `nextId` at 41 the picture gets `/pictures/uploads/41` and the
  // counter moves to 42.
  const path = `/pictures/uploads/${world.nextId++}`;
  world.uploads[path] = { type, body: file.bytes };
  return world.address + path;
}

/**
 * May stand below `keepPicture`, as it is only read once a request runs, after the module has
 * loaded.
 */
const refusedUpload = (message: string) => new Answer(400, { error: { message } });

export const profiles: Routes = {
  'GET /api/v2/userProfile': group(({ person }) => person.account),

  'PUT /api/v2/userProfile': group<Partial<AccountProfile>>(({ world, person, token, body }) => {
    saveAccount(person, body);
    showPicture(world, person);
    // Saving the account ends being new in the token's group, and `attachToEventGroup` then stops
    // adding its `generated` status. Other groups keep their mark.
    person.newInGroups = person.newInGroups.filter((id) => id !== token.groupId);
    return person.account;
  }),

  'POST /api/v2/userProfile/uploadPhoto': deviceOrGroup((call) => {
    const address = keepPicture(call, 'data');
    // Set before `showPicture`, which is given only the world and the person.
    call.person.account.photoUrl = address;
    showPicture(call.world, call.person);
    return new Answer(201, {}, { location: address });
  }),

  'GET /api/v2/userProfile/userProfileSettings': group(({ person }) => person.settings),

  'PUT /api/v2/userProfile/userSettings': group<Partial<UserSettings>>(({ person, body }) =>
    Object.assign(person.settings, body),
  ),

  'POST /api/v2/people/events/:event/user/details': group(({ event, person }) =>
    venueProfile(event, person),
  ),

  'PUT /api/v2/people/events/:event/user/details': group<Partial<VenueProfile>>(
    ({ event, person, body }) => {
      saveVenueProfile(eventProfile(event, person), body);
      // Built anew after saving, so the answer is the stored profile and not just the part that
      // was sent.
      return venueProfile(event, person);
    },
  ),

  'GET /api/v2/people/events/:event/attributes': group(({ event }) => ({
    attributes: event.attributes,
  })),

  'GET /api/v2/people/events/:event/profiles': group(({ event, person }) => ({
    attributes: eventProfile(event, person).attributes,
  })),

  'PUT /api/v2/people/events/:event/profiles': group<Attributes>(({ event, person, body }) => {
    const profile = eventProfile(event, person);
    saveAttributes(profile, body.attributes);
    return { attributes: profile.attributes };
  }),

  'GET /api/v2/people/events/:event/profiles/me': group(({ event, person }) =>
    eventProfile(event, person),
  ),

  'PUT /api/v2/people/events/:event/profiles/me': group<Partial<PeopleProfile>>(
    ({ event, person, body }) => {
      const profile = eventProfile(event, person);
      if (body.attributes) saveAttributes(profile, body.attributes);
      // `??` lets a sent `false` through, so a hidden person can show up again. With `||` the old
      // `true` would stay. A missing field changes nothing.
      profile.isHidden = body.isHidden ?? profile.isHidden;
      return profile;
    },
  ),

  'POST /v1_1/:cloud/image/upload': open((call) => ({ secure_url: keepPicture(call, 'file') })),
};
