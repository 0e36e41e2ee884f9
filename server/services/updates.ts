/*
 * Stores an entry among the world's event updates and pushes it to the people it is meant for. A
 * profile visit takes the same path: it becomes an update addressed to the visited person, and on
 * the way it also puts the visitor into that person's list of viewers.
 */
import { find, need } from '../http/answer';
import { type Platform, sendPush } from '../platform';
import type { StoredUpdate, World } from '../world/types';
import { fullName } from './people';

const pushTypes: Record<string, string> = {
  scheduled_meeting: 'scheduled_meeting_notification',
  profile_view: 'profile_view',
};

/** Adds an entry to the event updates of a person, or of everybody at the event, with its push. */
export function sendUpdate(
  platform: Platform,
  content: Omit<StoredUpdate, 'id' | 'created' | 'readBy'>,
): StoredUpdate {
  need(content, 'eventId', 'action', 'text');
  const { world } = platform;
  const event = find(world.events, content.eventId, 'event');
  const update = { id: world.nextId++, created: Date.now(), readBy: [], ...content };
  world.updates.push(update);
  if (update.action === 'profile_view') addViewer(world, update);

  const { eventId, to, action, text, triggeredBy, meetingId, meetingNotificationType } = update;
  // The entry is stored once in either case; null only widens who gets the push.
  const receivers = to === null ? event.attendees : [to];
  for (const id of receivers) {
    const person = world.people[id];
    // This setting holds back the push alone. The entry and the list of viewers are already
    // written by now.
    if (action === 'profile_view' && !person.settings.profileViewPush) continue;
    const type = pushTypes[action] ?? 'organizer_push';
    const data = { type, eventId, targetId: triggeredBy, meetingId, meetingNotificationType };
    sendPush(platform, person, data, { notice: { title: event.event.name, text } });
  }
  return update;
}

function addViewer(world: World, { eventId, to, triggeredBy }: StoredUpdate) {
  if (!to || !triggeredBy) return;
  const { viewers } = world.events[eventId].community;
  // Latest visitor first, each one once: with viewers [4, 9], a visit by 9 gives [9, 4].
  viewers[to] = [triggeredBy, ...(viewers[to] ?? []).filter((id) => id !== triggeredBy)];
}

/** Somebody looked at a profile. Who keeps that private leaves no trace. */
export function profileViewed(platform: Platform, eventId: number, viewer: number, viewed: number) {
  const { people } = platform.world;
  // The setting asked here is the viewer's, while the one for the push in `sendUpdate` belongs to
  // the person viewed.
  if (viewer === viewed || !people[viewed] || !people[viewer].settings.profileViewActivity) return;
  sendUpdate(platform, {
    eventId,
    to: viewed,
    action: 'profile_view',
    text: `${fullName(people[viewer])} just viewed your profile`,
    triggeredBy: viewer,
  });
}
