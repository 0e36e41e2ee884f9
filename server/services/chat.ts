import { Answer, need } from '../http/answer';
import { type Platform, sendPush } from '../platform';
import type { ChatChannel } from '../world/types';
import { asMessage } from './channels';
import { fullName } from './people';

/** `login`: when the token was issued, which tells one device of a person from another. */
type Owner = { token: string; login: number; personId: number; eventId: number };

/** An open connection to the chat. */
export type ChatLine = {
  /** Who follows which event's chat. Missing until they have said so. */
  owner?: Owner;
  write(frame: object): void;
  /** Ends it because the token is no longer good. */
  refuse(): void;
  /** Breaks it off. */
  cut(): void;
};

export type NewMessage = { id: string; text: string; parentId?: string; skipPush?: boolean };

/** Tells people of a channel, as far as they are connected. Nothing is kept for the others. */
export function tell(
  { chatLines, tokens }: Platform,
  { type, id, eventId }: ChatChannel,
  isFor: (owner: Owner) => boolean,
  frame: { type: string } & Record<string, unknown>,
) {
  for (const { owner, write, refuse } of chatLines) {
    if (owner?.eventId !== eventId || !isFor(owner)) continue;
    if (tokens.read(owner.token, 'chat')) write({ ...frame, channel: { type, id } });
    else refuse();
  }
}

/** The two people of a private channel, and the devices that watch a session's. */
export const everybodyIn =
  ({ members, watchers }: ChatChannel) =>
  ({ personId, login }: Owner) =>
    members.includes(personId) || watchers.includes(login);

/** The same id again changes nothing: an app that got no answer sends its message once more. */
export function writeMessage(
  platform: Platform,
  channel: ChatChannel,
  from: number,
  message: NewMessage,
) {
  need(message, 'id', 'text');
  const { id, text, parentId, skipPush } = message;
  if (![id, text].every((one) => typeof one === 'string' && one.trim())) {
    throw new Answer(400, { error: 'The id and the text are texts, and not empty.' });
  }
  const { world } = platform;
  const sent = channel.messages.find((one) => one.id === id);
  if (sent && sent.from !== from) throw new Answer(409, { error: 'The id is taken.' });
  if (sent) return asMessage(world, channel, sent);

  const parent = channel.messages.find((one) => one.id === parentId);
  if (parentId !== undefined && (!parent || parent.parentId)) {
    throw new Answer(400, { error: 'There is no such message to answer to.' });
  }
  const stored = { id, from, text, created: Date.now(), ...(parent && { parentId: parent.id }) };
  channel.messages.push(stored);

  const shown = asMessage(world, channel, stored);
  tell(platform, channel, everybodyIn(channel), {
    type: 'message.new',
    message: shown,
    ...(parent && { parent: asMessage(world, channel, parent) }),
  });
  const other = channel.members.find((member) => member !== from);
  if (other && !skipPush) {
    const data = { type: 'message.new', eventId: channel.eventId, channel_id: channel.id };
    const notice = { title: fullName(world.people[from]), text };
    sendPush(platform, world.people[other], data, { notice });
  }
  return shown;
}
