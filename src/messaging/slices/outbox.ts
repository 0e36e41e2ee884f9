import type { ChatMessage } from '@/api/records/messages';
import { keepEqual } from '@/foundation/utilities/keepEqual';
import type { ConversationMessage, OwnMessage } from '@/messaging/types';

// What the person wrote stands in front of its conversation until the server lists it. The server
// takes no id from the one who writes, so the words tell, among the messages that are new.

export const isSameOwn = (one: ConversationMessage, { created }: OwnMessage): one is OwnMessage =>
  one.id === undefined && one.created === created;

export const newestOf = (messages: ConversationMessage[]) => messages.find(({ id }) => id)?.id;

/** Whether a conversation is held. A change of event leaves only what has not arrived of it. */
export const isHeld = (messages?: ConversationMessage[]): messages is ConversationMessage[] =>
  messages?.length === 0 ||
  Boolean(messages?.some((one) => one.id !== undefined || one.follows === undefined));

/** An own message as the server lists it. */
export function findListed({ sourceId, text, follows }: OwnMessage, listed: ChatMessage[]) {
  const seen = listed.findIndex(({ id }) => id === follows);
  const news = seen < 0 ? listed : listed.slice(0, seen);
  return news.find((one) => one.sourceId === sourceId && one.text === text);
}

/** The own messages that have not arrived. One that failed comes back into the input if that is free. */
export function missingFrom(arrived: ChatMessage[], held: ConversationMessage[], draft?: string) {
  let rest = arrived;
  /** Each is listed for one own message only: the same words may have been sent twice. */
  function isMissing(one: OwnMessage) {
    const listed = findListed({ follows: newestOf(held), ...one }, rest);
    rest = rest.filter((other) => other !== listed);
    return !listed;
  }
  const own = held.filter((one) => one.id === undefined);
  own.filter(({ state }) => state === 'sent').forEach(isMissing);
  const missing = own.filter((one) => one.state !== 'sent' && isMissing(one));
  const isFree = !draft && !missing.some(({ state }) => state === 'returned');
  const returned = isFree && missing.filter(({ state }) => state === 'notSent').at(-1);
  return missing.map((one) => {
    const state = one === returned ? 'returned' : one.state;
    return keepEqual(one, { ...one, state, follows: newestOf(arrived) });
  });
}
