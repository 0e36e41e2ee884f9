/*
 * Acts for other people, who write messages, cause updates, arrange meetings and join or leave a
 * community. Whoever a body names is first turned into an account id, and then a service does the
 * work. Only the lever for the community changes the event's records here.
 */
import { find } from '../http/answer';
import { open, type Routes } from '../http/routes';
import { eventProfile } from '../services/eventProfiles';
import { answerMeeting, invite } from '../services/meetings';
import { sendMessage } from '../services/messages';
import { personNamed } from '../services/people';
import { sendUpdate } from '../services/updates';
import type { World } from '../world/types';

/** People are named by id or by e-mail address. */
type Name = number | string;

type NewMessage = { from: Name; to: Name; text: string; eventId?: number };
/**
 * Without `to` the update is for everybody at the event: the route turns the missing name into
 * null.
 */
type NewUpdate = { eventId: number; to?: Name; action: string; text: string; triggeredBy?: Name };
type NewMeeting = { eventId: number; from: Name; to: Name; time: string };
type Membership = { person?: Name; joined?: boolean; code?: string | null };

const idOf = (world: World, name: Name) => personNamed(world, name).account.id;

/**
 * Makes the handler for one step, so the three routes differ in nothing else. The path names the
 * meeting, and `by` tells in whose name it is answered.
 */
const answerAs = (step: 'CONFIRMED' | 'DECLINED' | 'CANCELLED') =>
  open<{ by: Name }>(({ platform, world, params, body }) =>
    answerMeeting(
      platform,
      find(world.meetings, params.meeting, 'meeting'),
      idOf(world, body.by),
      step,
    ),
  );

/** What other people do while the person under test holds the phone. */
export const people: Routes = {
  'POST /_test/messages': open<NewMessage>(({ platform, world, eventId, body }) =>
    sendMessage(platform, {
      from: idOf(world, body.from),
      targetId: idOf(world, body.to),
      text: body.text,
      eventId,
    }),
  ),

  'POST /_test/updates': open<NewUpdate>(
    ({ platform, world, body: { to, triggeredBy, ...update } }) =>
      sendUpdate(platform, {
        ...update,
        to: to === undefined ? null : idOf(world, to),
        ...(triggeredBy !== undefined && {
          triggeredBy: idOf(world, triggeredBy),
        }),
      }),
  ),

  'POST /_test/meetings': open<NewMeeting>(({ platform, world, event, body }) =>
    invite(platform, event, {
      from: idOf(world, body.from),
      to: idOf(world, body.to),
      time: body.time,
    }),
  ),
  'POST /_test/meetings/:meeting/accept': answerAs('CONFIRMED'),
  'POST /_test/meetings/:meeting/decline': answerAs('DECLINED'),
  'POST /_test/meetings/:meeting/cancel': answerAs('CANCELLED'),

  'PATCH /_test/community/:event': open<Membership>(({ world, event, body }) => {
    const { community } = event;
    // null is a value of its own here and is stored; only a missing `code` leaves the old one.
    if (body.code !== undefined) community.code = body.code;
    // Both are needed, and `joined` is compared with undefined because false means leaving.
    if (body.person !== undefined && body.joined !== undefined) {
      const person = personNamed(world, body.person);
      const { id } = person.account;
      // Taken out in either case, so that joining twice leaves one entry: when 3 joins [3, 5], the
      // members become [5, 3].
      community.members = community.members.filter((member) => member !== id);
      if (body.joined) community.members.push(id);
      // Has to change along with the members, or somebody who left would still be shown by the
      // profile.
      eventProfile(event, person).isHidden = !body.joined;
    }
    // Shows the state after the change, so an empty body simply reads it.
    return { code: community.code, members: community.members, requests: community.requests };
  }),
};
