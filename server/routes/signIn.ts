/*
 * Takes a device from registration to its tokens. It is registered, then confirmed by mail or by a
 * ticket number, and trades its credentials for a device token. That token buys one for an event
 * group, and a refresh token buys a new one of the kind it stands for. With a device token a
 * person can list groups and join groups and events.
 */
import { Answer, notFound } from '../http/answer';
import type { Call } from '../http/call';
import { basic, device, open, type Routes } from '../http/routes';
import {
  confirmByMail,
  grantedDevice,
  type Registration,
  registerDevice,
  sendConfirmation,
} from '../services/devices';
import type { World } from '../world/types';
import { groupsOf } from './events';

/**
 * Keys of `world.logins` have to be in lower case, or an address is never found.
 */
const loginOf = (world: World, email: string | null) => world.logins[(email ?? '').toLowerCase()];

/** The platform's answer to a buyer who has not said yet whose tickets these are. */
const unassigned = () => new Answer(400, { message: 'The ticket is not assigned yet.' });

/**
 * The keys are the values of `grant_type` that callers send, so renaming one breaks that way of
 * signing in.
 */
const grants: Record<string, (call: Call) => unknown> = {
  device({ platform, query }) {
    const known = grantedDevice(platform, query.get('username') ?? '', query.get('password') ?? '');
    if (!known) throw new Answer(401, { error: 'unknown_device' });
    return platform.tokens.issue('device', known.email);
  },

  user_event_group({ platform, world, query }) {
    const signedIn = platform.tokens.read(query.get('access_token') ?? '', 'device');
    // The token is checked before the group, so a caller without a valid one does not learn which
    // groups exist.
    if (!signedIn) throw new Answer(401, { error: 'invalid_token' });
    const groupId = Number(query.get('event_group'));
    if (!world.groups[groupId]) throw notFound(`event group ${groupId}`);
    return platform.tokens.issue('group', signedIn.email, groupId);
  },

  refresh_token({ platform, query }) {
    const token = platform.tokens.read(query.get('refresh_token') ?? '', 'refresh');
    if (!token?.renews) throw new Answer(400, { error: 'invalid_grant' });
    // `renews` names the kind of token to issue, and address and group carry over from the old
    // one.
    return platform.tokens.issue(token.renews, token.email, token.groupId);
  },
};

export const signIn: Routes = {
  'POST /api/v2/userProfile/isRegistered': basic(({ world, query }) => {
    const login = loginOf(world, query.get('email'));
    if (login?.way === 'unassigned') throw unassigned();
    const asked = query.get('groupIds')?.split(',').map(Number);
    const groupIds = login ? world.people[login.personId].groupIds : [];
    // Without `groupIds` any group will do. A person in groups 3 and 7 is registered when asked
    // for 7 and 9, but not for 9 alone. An unknown address has no groups and gives false.
    return { registered: groupIds.some((id) => !asked || asked.includes(id)) };
  }),

  'POST /api/v2/userProfile/oauth/token': basic((call) => {
    const grant = grants[call.query.get('grant_type') ?? ''];
    if (!grant) throw new Answer(400, { error: 'unsupported_grant_type' });
    return grant(call);
  }),

  'POST /api/v2/userProfile/registerDevice': basic<Registration>(({ platform, world, body }) => {
    const registered = registerDevice(platform, body);
    // An unknown address has no `way` and so gets the mail too. Only a login by ticket goes
    // without, as the ticket number confirms it in the next route.
    if (loginOf(world, body.email)?.way !== 'ticket') sendConfirmation(world, registered);
    return new Answer(201);
  }),

  'POST /api/v2/userProfile/registerDeviceByTicketId': basic<Registration & { ticketId: string }>(
    ({ platform, world, body }) => {
      const login = loginOf(world, body.email);
      if (login?.way === 'unassigned') throw unassigned();
      const ticket = world.tickets[Number(body.ticketId)]?.ticket;
      if (!ticket) throw new Answer(409, 'Ticket not exists');
      // An address without a login gives undefined here, which does not match the ticket's person
      // and is refused as well.
      if (ticket.personId !== login?.personId) throw new Answer(409, 'Wrong email address');
      // Reached only after the checks above. The ticket takes the place of the mail, so the device
      // counts as confirmed at once.
      registerDevice(platform, body).confirmed = true;
      return new Answer(201);
    },
  ),

  'POST /api/v2/userProfile/verifyDevice': basic(({ world, query }) => {
    if (!confirmByMail(world, query.get('token') ?? '')) throw notFound('device for this token');
    return {};
  }),

  'GET /api/v2/userProfile/eventGroups': device(({ world, person, query }) => {
    const asked = query.get('groupIds')?.split(',').map(Number);
    return groupsOf(world, person).filter(({ configId }) => !asked || asked.includes(configId));
  }),

  'POST /api/v2/userProfile/attachToEventGroup': device(({ world, person, query }) => {
    const groupId = Number(query.get('eventGroup'));
    if (!world.groups[groupId]) throw notFound(`event group ${groupId}`);
    // Attaching again adds no second entry. The mark in `newInGroups` outlasts this call, so
    // `status` comes back on later calls until the account is saved with a token for this group.
    if (!person.groupIds.includes(groupId)) {
      person.groupIds.push(groupId);
      person.newInGroups.push(groupId);
    }
    const isNew = person.newInGroups.includes(groupId);
    return { ...person.account, groupId, ...(isNew && { status: 'generated' }) };
  }),

  'POST /api/v2/userProfile/attachToEvent': device(({ event, me }) => {
    // An event with `associatedOnly` takes nobody in this way, though the reply is the same empty
    // object.
    const isOpen = !event.event.associatedOnly;
    if (isOpen && !event.attendees.includes(me)) event.attendees.push(me);
    return {};
  }),

  'PUT /api/v2/userProfile/sendEmailWithEventsByEmailAddress': open(() => ({})),
};
