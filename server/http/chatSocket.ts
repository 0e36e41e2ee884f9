/*
 * Takes over WebSocket upgrades on the HTTP server and turns each admitted connection into a chat
 * line that the platform can write to, refuse or cut. `admission` first decides on the answer from
 * the state of the platform and the rules. Then `greet` waits for a first frame with key and
 * token, and only after that does the line have an owner and a working `write`. The lines are
 * shared through `platform.chatLines`, where each stays until its connection closes.
 */
import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { environment } from '../../builds/general.json';
import type { Platform } from '../platform';
import type { ChatLine } from '../services/chat';
import { personOf } from '../services/people';
import type { CallRecord } from './callLog';
import { readQuery } from './paths';
import { applyRule, takeRule } from './rules';

const CHAT_EVENTS = '/chat/v1/events';
/** Tells the app that it needs another token: trying again with this one is no use. */
const REFUSED = 4401;
/**
 * A socket that has not sent its first frame within this time is closed with the refusal code.
 */
const GREETING_MS = 10_000;
/** Phones lose connections without noticing: silence tells them. */
const BEAT_MS = 20_000;
/**
 * The limit is 65,536 bytes; `ws` closes a connection that sends a larger message.
 */
const MAX_FRAME = 64 * 1024;

/** Answers WebSockets at the address of the chat's events, and refuses all others. */
export function serveChatSocket(server: Server, platform: Platform) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_FRAME });
  server.on('upgrade', async (request: IncomingMessage, connection: Duplex, head: Buffer) => {
    // The line is registered before the answer is known, so that even a hanging connection can be
    // cut. `write` and `refuse` do nothing until `greet` replaces them.
    const line: ChatLine = { write() {}, refuse() {}, cut: () => connection.destroy() };
    platform.chatLines.add(line);
    connection.on('close', () => platform.chatLines.delete(line));
    // Without a listener, an error on the connection would be thrown and could end the process.
    connection.on('error', () => connection.destroy());

    const status = await admission(platform, request);
    // The connection stays open and unanswered, and its line stays in the set until somebody
    // closes it.
    if (status === 'hang') return;
    if (status === 'cut') connection.destroy();
    else if (status !== 101) connection.end(`HTTP/1.1 ${status} Refused\r\n\r\n`);
    else
      sockets.handleUpgrade(request, connection, head, (socket) => greet(platform, socket, line));
  });
}

/** The status of the answer, with the rules of the running test applied. */
async function admission(platform: Platform, request: IncomingMessage) {
  const [path, search] = (request.url ?? '').split('?');
  if (platform.offline) return 'cut';
  if (path !== CHAT_EVENTS) return 404;

  const query = readQuery(new URLSearchParams(search));
  // Recorded before the rule applies, so a call that hangs or is cut is listed with status null.
  // Calls while offline or to other paths are not recorded.
  const record: CallRecord = {
    ...{ method: 'GET', path, query, body: undefined },
    ...{ token: 'none', status: null, time: Date.now() },
  };
  platform.calls.push(record);
  const rule = takeRule(platform.rules, { method: 'GET', path, query });
  if (rule?.hang) return 'hang';
  const answer = rule && (await applyRule(rule));
  // The cut comes after the rule has been applied, so anything awaited there happens first.
  if (rule?.cut) return 'cut';
  record.status = answer?.status ?? 101;
  return record.status;
}

/** The first frame tells who it is. From then on the person hears what is new. */
function greet(platform: Platform, socket: WebSocket, line: ChatLine) {
  const refuse = () => socket.close(REFUSED, 'unauthorized');
  const patience = setTimeout(refuse, GREETING_MS);
  socket.on('error', () => socket.terminate());
  // `line.write` is looked up at each beat, so beats before the greeting go nowhere and later ones
  // reach the socket.
  const beat = setInterval(() => line.write({ type: 'beat' }), BEAT_MS);
  socket.on('close', () => {
    clearTimeout(patience);
    clearInterval(beat);
  });
  // Only the first frame is read; later ones from the app have no effect.
  socket.once('message', (data) => {
    clearTimeout(patience);
    const { apiKey, token } = readFrame(String(data));
    const known = platform.tokens.read(String(token), 'chat');
    if (!known || apiKey !== environment.chatKey) return refuse();
    line.owner = {
      token: String(token),
      login: known.issued,
      personId: personOf(platform.world, known.email).account.id,
      eventId: known.eventId as number,
    };
    line.write = (frame) => socket.send(JSON.stringify(frame));
    line.refuse = refuse;
    // This must follow the new `write`, or the frame would be lost in the empty one.
    line.write({ type: 'ready' });
  });
}

/**
 * Broken JSON and a plain `null` both give an empty object, so `greet` finds no matching key and
 * refuses instead of throwing.
 */
function readFrame(text: string): { apiKey?: unknown; token?: unknown } {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}
