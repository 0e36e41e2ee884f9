/*
 * Turns data of unknown shape from the chat service into the app's records. Small readers give
 * each field a value of the right kind, and the readers of whole records are built from them. A
 * result of undefined means that there is no usable record; lists drop it, and single answers
 * leave it to the caller.
 */
import type { Channel, ChannelMessage, ChannelRef, ChatEvent, ChatUser } from './types';

// A field of the wrong kind falls back. Only a record without its id is none.

type Fields = Record<string, unknown>;

/**
 * `Object(null)` is an empty object, so taking fields from null doesn't throw.
 */
const fieldsOf = (value: unknown): Fields => Object(value);
const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';
/**
 * Converts nothing: the text '5' counts as 0, like NaN.
 */
const count = (value: unknown) => (Number.isFinite(value) ? Number(value) : 0);
/**
 * Drops empty texts too, not only undefined.
 */
const listOf = <T>(value: unknown, read: (item: unknown) => T | undefined): T[] =>
  (Array.isArray(value) ? value : []).map(read).filter((item): item is T => Boolean(item));

function readUser(value: unknown): ChatUser {
  const { id, name, photoUrl, title, company, isHost } = fieldsOf(value);
  return {
    id: text(id),
    name: text(name),
    photoUrl: text(photoUrl),
    title: text(title),
    company: text(company),
    isHost: isHost === true,
  };
}

function readRef(value: unknown): ChannelRef | undefined {
  const { type, id } = fieldsOf(value);
  return text(id) && (type === 'private' || type === 'session')
    ? { type, id: text(id) }
    : undefined;
}

export function readMessage(value: unknown): ChannelMessage | undefined {
  // `text` stays in `fields`, as a variable of that name would hide the function.
  const { id, created, user, parentId, replyCount, replyPhotoUrls, ...fields } = fieldsOf(value);
  // An id of 0 is kept, as it has become the text '0'.
  if (!text(id)) return undefined;
  return {
    id: text(id),
    text: text(fields.text),
    created: count(created) || Date.now(),
    user: readUser(user),
    ...(text(parentId) && { parentId: text(parentId) }),
    replyCount: count(replyCount),
    replyPhotoUrls: listOf(replyPhotoUrls, text),
  };
}

export function readChannel(value: unknown): Channel | undefined {
  const ref = readRef(value);
  if (!ref) return undefined;
  const { members, lastMessage, unreadCount } = fieldsOf(value);
  return {
    ...ref,
    members: listOf(members, readUser),
    lastMessage: readMessage(lastMessage),
    unreadCount: count(unreadCount),
  };
}

/** Nothing for what the app doesn't know. */
export function readEvent(frame: unknown): ChatEvent | undefined {
  const { type, channel: place, userId, typing, ...fields } = fieldsOf(frame);
  // Every kind of event needs its channel, so one without is dropped before its type matters.
  const channel = readRef(place);
  if (!channel) return undefined;
  if (type === 'message.read') return { type, channel, userId: text(userId) };
  if (type === 'typing') return { type, channel, userId: text(userId), typing: typing === true };
  const message = readMessage(fields.message);
  if (type !== 'message.new' || !message) return undefined;
  return { type, channel, message, parent: readMessage(fields.parent) };
}
