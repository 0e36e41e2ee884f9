import { find, need } from '../http/answer';
import { type Platform, sendPush } from '../platform';
import type { StoredMessage } from '../world/types';
import { fullName } from './people';

type NewMessage = { from: number; targetId: number; text: string; eventId?: number };

export function sendMessage(platform: Platform, message: NewMessage): StoredMessage {
  need(message, 'targetId', 'text');
  const { from, targetId, text, eventId = 0 } = message;
  const { world } = platform;
  const receiver = find(world.people, targetId, 'person');
  const stored: StoredMessage = {
    id: world.nextId++,
    sourceId: from,
    targetId,
    eventId,
    text,
    created: Date.now(),
    read: false,
  };
  world.messages.push(stored);
  const notice = { title: fullName(world.people[from]), text };
  sendPush(platform, receiver, { type: 'personal', eventId, targetId: from }, { notice });
  return stored;
}
