/*
 * Gives a route one object for everything about its call: the parts of the request, the person
 * signed in and the records that the path names. The getters work on each read, so a route pays
 * only for what it uses, and a missing record is thrown as a 404 from the line that reads it.
 * `person`, `me` and `ticket` all rest on `token` and so need a route with a sign-in.
 */
import type { Platform } from '../platform';
import { personOf } from '../services/people';
import type { Token } from '../services/tokens';
import type { EventWorld, Person, PollRecord, SessionRecord, TicketRecord } from '../world/types';
import { find, notFound } from './answer';

export type CallParts = {
  path: string;
  params: Record<string, string>;
  query: URLSearchParams;
  /** An empty record when the call brings no body. */
  body: unknown;
  bytes: Uint8Array;
  token?: Token;
};

/** One call as its route sees it. A record that the path names is looked up when it is read. */
export class Call<Body = unknown> {
  constructor(
    readonly platform: Platform,
    private readonly parts: CallParts,
  ) {}

  get world() {
    return this.platform.world;
  }
  get path() {
    return this.parts.path;
  }
  get params() {
    return this.parts.params;
  }
  get query() {
    return this.parts.query;
  }
  get body() {
    return this.parts.body as Body;
  }
  get bytes() {
    return this.parts.bytes;
  }

  /** What the person signed in with. */
  get token(): Token {
    if (!this.parts.token) throw new Error('This route is open: nobody is signed in.');
    return this.parts.token;
  }
  get person(): Person {
    return personOf(this.world, this.token.email);
  }
  get me(): number {
    return this.person.account.id;
  }

  /**
   * The first source that has an id wins: path, query, body, then the event of the poll in the
   * path. Without a poll the key is NaN, which finds nothing. The result stays undefined if no
   * source helps, and `event` then refuses with a 404.
   */
  get eventId(): number | undefined {
    const { event, poll } = this.params;
    const inBody = (this.parts.body as { eventId?: unknown } | null)?.eventId;
    const id = event ?? this.query.get('eventId') ?? inBody ?? this.world.polls[+poll]?.eventId;
    return id === undefined ? undefined : Number(id);
  }
  get event(): EventWorld {
    return find(this.world.events, this.eventId, 'event');
  }
  get session(): SessionRecord {
    return find(this.world.sessions, this.params.session, 'session');
  }
  get ticket(): TicketRecord {
    const id = this.params.ticket ?? this.query.get('ticketId');
    const record = find(this.world.tickets, id, 'ticket');
    // A ticket of somebody else gets the same answer as one that does not exist.
    if (record.ticket.personId !== this.me) throw notFound(`ticket ${id}`);
    return record;
  }
  get poll(): PollRecord {
    return find(this.world.polls, this.params.poll, 'poll');
  }
}
