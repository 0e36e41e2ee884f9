/*
 * Fills the chat channels with planned or generated messages: private ones between two people,
 * threads beside sessions, and one long conversation of any length. Names in the plans are
 * resolved to person ids, and speakers are made into people when they first write. Session chats
 * look their session up by title, so the agenda must be in place before. The long chat needs the
 * event's attendees.
 */
import { privateChannel, sessionChannel } from '../../services/channels';
import type { ChatPlan, ConversationPlan } from '../content/plans';
import { remarks } from '../content/smallTeamsChats';
import { HOUR, MINUTE } from '../tools/clock';
import type { ChannelMessage, EventWorld, World } from '../types';
import { addPerson } from './people';
import { sessionByTitle } from './polls';
import { idOf, type People, written } from './talk';

/** What two people write to each other in the chat service. */
export function addPrivateChats(
  world: World,
  { event }: EventWorld,
  plans: ConversationPlan[],
  people: People,
) {
  for (const { between, lines, unread = 0 } of plans) {
    // The plan's names become ids here; the channel belongs to this pair within this event.
    const [one, other] = between.map((name) => idOf(people, name));
    const channel = privateChannel(world, event.id, [one, other]);
    // The first part of a line says how many minutes ago it was written. The lines stay in the
    // plan's order, without a sort.
    channel.messages = lines.map(([ago, who, text], at) => ({
      id: `${channel.id}-${at + 1}`,
      from: idOf(people, who),
      text,
      created: world.createdAt - ago * MINUTE,
    }));
    // Both people get the same read count: with five lines and two unread, it is 3 for either.
    const readers = [one, other].map((id) => [id, lines.length - unread]);
    channel.read = Object.fromEntries(readers);
  }
}

/** The chat beside a session. All of it was written before now. */
export function addSessionChats(
  world: World,
  event: EventWorld,
  plans: ChatPlan[],
  people: People,
) {
  for (const { session: title, lines } of plans) {
    // An unknown title throws, so a typing error in a plan stops the build.
    const record = world.sessions[sessionByTitle(world, event, title)];
    const { id, chat } = record.session;
    const { messages } = sessionChannel(world, chat.channels[0].channelId);
    for (const [at, [line, ...answers]] of lines.entries()) {
      const parentId = `${id}-${at + 1}`;
      const message = ([who, text]: [string, string], minutes: number) => ({
        from: people.get(who) ?? speakerAsPerson(world, event, who),
        text,
        created: written(world, record, minutes),
      });
      // Threads start three minutes apart, at 8, 11, 14, and their answers follow minute by
      // minute. The third answer of the first thread thus falls on 11, together with the start of
      // the second.
      messages.push({ id: parentId, ...message(line, 8 + 3 * at) });
      for (const [nth, answer] of answers.entries()) {
        const reply = message(answer, 8 + 3 * at + nth + 1);
        messages.push({ id: `${parentId}-${nth + 1}`, parentId, ...reply });
      }
    }
    // Long threads overlap the next one, so the messages pushed thread by thread are put in order
    // of time. Equal times keep the order in which they were pushed.
    messages.sort((one, other) => one.created - other.created);
  }
}

/** Speakers who write are people, too, with the id that they have as a speaker. */
function speakerAsPerson(world: World, { speakers }: EventWorld, name: string): number {
  const speaker = speakers.find(({ firstname, lastname }) => `${firstname} ${lastname}` === name);
  if (!speaker) throw new Error(`"${name}" is neither a guest nor a speaker.`);
  const { id, firstname, lastname, title, company, thumbnailUrl = '' } = speaker;
  // A speaker may write more than once, and addPerson would replace the whole record, so an
  // existing person is left as is.
  if (!world.people[id]) {
    const name = { firstName: firstname, lastName: lastname };
    addPerson(world, { id, ...name, title, company, photoUrl: thumbnailUrl });
  }
  return id;
}

/** Two people who never stop: for measuring. */
export function addLongChat(world: World, event: EventWorld, person: number, length: number) {
  // Ids above 2000 belong to the crowd; the named guests count from 1001. At least one stranger
  // must attend.
  const talkative = event.attendees.find((id) => id > 2000) as number;
  const channel = privateChannel(world, event.event.id, [person, talkative]);
  // The person writes messages 1, 4, 7 and so on, the stranger those between. They lie seven
  // minutes apart, and the last is 67 minutes old.
  channel.messages = Array.from(
    { length },
    (_, at): ChannelMessage => ({
      id: `${channel.id}-${at + 1}`,
      from: at % 3 === 0 ? person : talkative,
      text: remarks[at % remarks.length],
      created: world.createdAt - HOUR - (length - at) * 7 * MINUTE,
    }),
  );
  channel.read = { [person]: length, [talkative]: length };
}
