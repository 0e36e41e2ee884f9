import { report } from '@/chatModule/services/access';
import { createCell } from '@/chatModule/services/cell';
import type { ChannelMessage } from '@/platform/chatClient/types';

export type RoomState = {
  /** The newest first. */
  messages: ChannelMessage[];
  /** The service has answered: where there is nothing, nobody has written. */
  isKnown: boolean;
  hasFailed: boolean;
};

type AskForPage = (page: { before?: string; count: number }) => Promise<ChannelMessage[]>;

const PAGE = 30;
/** How many stay while more come in. A busy session writes thousands. */
const MOST = 1000;

/** The messages of one place, as far as they have been asked for. There is no gap between them. */
export class Room {
  readonly state = createCell<RoomState>({ messages: [], isKnown: false, hasFailed: false });
  private hasOlder = true;
  private isAskingOlder = false;
  /** If any message is missing, it came after this one. */
  private lastSure?: string;

  constructor(
    private readonly askForPage: AskForPage,
    seen: ChannelMessage[] = [],
  ) {
    this.change({ messages: seen });
    this.lastSure = seen.at(0)?.id;
  }

  /** Asks for the newest messages. */
  async refresh() {
    this.change({ hasFailed: false });
    try {
      const page = await this.askForPage({ count: PAGE });
      const isWhole = page.length < PAGE;
      const isJoined = isWhole || page.some(({ id }) => id === this.lastSure);
      if (isWhole || !isJoined) this.hasOlder = !isWhole;
      const { messages } = this.state.get();
      const since = page.at(0)?.created ?? 0;
      const held = isJoined ? messages : messages.filter(({ created }) => created > since);
      this.lastSure = page.at(0)?.id;
      this.change({ messages: join(held, page), isKnown: true });
    } catch (failure) {
      report(failure);
      this.change({ hasFailed: true });
    }
  }

  async askForOlder() {
    const { messages, isKnown } = this.state.get();
    if (!this.hasOlder || this.isAskingOlder || !isKnown) return;
    this.isAskingOlder = true;
    try {
      const before = messages.at(-1)?.id;
      const page = await this.askForPage({ before, count: PAGE });
      if (before !== this.state.get().messages.at(-1)?.id) return; // let go meanwhile
      this.hasOlder = page.length === PAGE;
      this.change({ messages: join(this.state.get().messages, page) });
    } catch (failure) {
      report(failure);
    } finally {
      this.isAskingOlder = false;
    }
  }

  /** `isNext`: none is missing before it. */
  add(message: ChannelMessage, isNext?: boolean) {
    const messages = join(this.state.get().messages, [message]);
    if (isNext) this.lastSure = message.id;
    const isTooLong = messages.length >= 2 * MOST;
    if (isTooLong) this.hasOlder = true;
    this.change({ messages: isTooLong ? messages.slice(0, MOST) : messages });
  }

  /** It has been answered. */
  update(changed: ChannelMessage) {
    const { messages } = this.state.get();
    if (messages.some(({ id }) => id === changed.id)) this.add(changed);
  }

  private change(changes: Partial<RoomState>) {
    this.state.set({ ...this.state.get(), ...changes });
  }
}

/** Each message once, as it was heard of last, and the newest first. */
export function join(held: ChannelMessage[], heard: ChannelMessage[]) {
  const latest = new Map(heard.map((message) => [message.id, message]));
  const known = new Set(held.map(({ id }) => id));
  const all = held.map((message) => latest.get(message.id) ?? message);
  const news = heard.filter(({ id }) => !known.has(id));
  return [...news, ...all].sort((one, other) => other.created - one.created);
}
