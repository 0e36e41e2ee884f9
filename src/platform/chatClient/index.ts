/*
 * Joins two ways to the chat service: requests for reading and writing, and a socket for events.
 * Both show the same token, and what they bring passes the readers before the app sees it. The
 * socket is kept only while there is a token and at least one listener, so connecting and
 * listening may come in either order. Each request that succeeds also prompts a waiting socket to
 * try again.
 */
import { readChannel, readEvent, readMessage } from './read';
import { steadySocket } from './steadySocket';
import {
  type ChannelRef,
  type ChatClient,
  type ChatEvent,
  ChatServiceError,
  type ChatSettings,
} from './types';

const MAX_WAIT = 30_000;

const pathOf = ({ type, id }: ChannelRef) => `/channels/${type}/${encodeURIComponent(id)}`;

/** The client of the project's own chat service. One of a vendor takes its place here. */
export function createChatClient({ url, apiKey }: ChatSettings): ChatClient {
  const base = `${url}/chat/v1`;
  const listeners = new Set<(event: ChatEvent) => void>();
  const tell = (event: ChatEvent) => {
    // Goes through a copy, since a listener may stop itself or add another while it is told.
    for (const listener of [...listeners]) listener(event);
  };
  let token = '';

  // The socket's address follows the service's: http becomes ws, and https becomes wss.
  const socket = steadySocket({
    address: `${base.replace(/^http/, 'ws')}/events`,
    // Asked for at each connection, so a reconnect shows the token of that moment.
    greeting: () => ({ apiKey, token }),
    onFrame(frame) {
      const event = readEvent(frame);
      if (event) tell(event);
    },
    onChange: (state) => tell({ type: 'connection', ...state }),
  });
  // May be called at any change: opening an open socket does nothing.
  const follow = () => (token && listeners.size > 0 ? socket.open() : socket.close());

  /** Never repeated here: whether a message is sent again is for the caller to say. */
  async function ask(method: 'GET' | 'POST', path: string, body?: object, query: object = {}) {
    // Leaves out what is empty, and so a 0 too.
    const given = Object.entries({ api_key: apiKey, ...query }).filter(([, value]) => value);
    const search = given.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&');
    const patience = new AbortController();
    // Runs until the body is read, not just until the answer begins.
    const timer = setTimeout(() => patience.abort(), MAX_WAIT);
    let status: number | undefined;
    try {
      const answer = await fetch(`${base}${path}?${search}`, {
        method,
        headers: { authorization: `Bearer ${token}`, 'content-type': 'application/json' },
        body: body && JSON.stringify(body),
        signal: patience.signal,
      });
      if (answer.ok) {
        const told = await answer.json();
        // Only after the body was read as JSON: a Wi-Fi's HTML page doesn't count as the service
        // being back.
        socket.hurry();
        return told;
      }
      status = answer.status;
    } catch {
      // Told below, without what the failure may hold of the request.
    } finally {
      clearTimeout(timer);
    }
    throw new ChatServiceError(status);
  }

  async function askForList<T>(read: (item: unknown) => T | undefined, path: string, query = {}) {
    const list: unknown = await ask('GET', path, undefined, query);
    if (!Array.isArray(list)) throw new ChatServiceError();
    return list.map(read).filter((item) => item !== undefined);
  }

  /** An answer without what was asked for is none: some Wi-Fi answers every call with its own page. */
  function needed<T>(record: T | undefined): T {
    if (!record) throw new ChatServiceError();
    return record;
  }

  return {
    async connectUser(_user, newToken) {
      if (!newToken) throw new ChatServiceError(401);
      // The same token again changes nothing, even after a refusal.
      if (newToken === token) return;
      // Closed first, because `open` would leave a socket alone that has greeted with the old
      // token.
      socket.close();
      token = newToken;
      follow();
    },
    async disconnectUser() {
      // The listeners stay, and hear events again after the next `connectUser`.
      token = '';
      follow();
    },
    channels: () => askForList(readChannel, '/channels'),
    watch: async (channel) => needed(readChannel(await ask('GET', pathOf(channel)))),
    stopWatching: async (channel) => void (await ask('POST', `${pathOf(channel)}/leave`)),
    messages: (channel, page) => askForList(readMessage, `${pathOf(channel)}/messages`, page),
    send: async (channel, message) =>
      needed(readMessage(await ask('POST', `${pathOf(channel)}/messages`, message))),
    markRead: async (channel) => void (await ask('POST', `${pathOf(channel)}/read`)),
    setTyping: async (channel, typing) =>
      void (await ask('POST', `${pathOf(channel)}/typing`, { typing })),
    listen(onEvent) {
      // Wrapped, so that a function given twice is heard twice, and each stop ends only its own.
      const listener = (event: ChatEvent) => onEvent(event);
      listeners.add(listener);
      follow();
      return () => {
        listeners.delete(listener);
        follow();
      };
    },
  };
}
