import { WebSocket } from 'ws';

/** As in a browser: a connection that fails closes, and nothing is thrown. */
class QuietWebSocket extends WebSocket {
  constructor(address: string) {
    super(address);
    this.on('error', () => {});
  }
}

// A phone's own have no network here. Node's `fetch` is what the set-up for phones put aside.
Object.assign(globalThis, {
  WebSocket: QuietWebSocket,
  fetch: Reflect.get(globalThis, 'originalfetch'),
});
