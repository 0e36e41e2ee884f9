import { MINUTE } from '../../server/world/tools/clock';
import type { Control } from './journey';

/** Lets a session be on now, and no other begin so close to it that the agenda would open there. */
export async function putOn(platform: Control, id: number) {
  const { events, sessions } = platform.running.platform.world;
  const move = (one: number, startsInMinutes: number) =>
    platform.ask('PATCH', `sessions/${one}`, { startsInMinutes, lengthMinutes: 60 });
  for (const other of events[sessions[id].eventId].sessionIds) {
    const start = Date.parse(sessions[other].session.startTime ?? '');
    if (Math.abs(start - Date.now()) < 15 * MINUTE) await move(other, -20);
  }
  await move(id, 0);
}
