/*
 * Opens real connections for the app and turns what happens on them into React Native's WebSocket
 * events. Each socket is kept under the id that the app chose, by which send and close find it
 * again.
 */
import { WebSocket } from 'ws';
import type { Run } from '../run';

/** What lies below React Native's own `WebSocket`: real connections, told of in events. */
export function sockets(run: Run, isOnline: () => boolean) {
  const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  const open = new Map<number, WebSocket>();

  function connect(address: string, _protocols: unknown, _options: unknown, id: number) {
    const tell = (event: string, news: object = {}) =>
      run.answer(() => DeviceEventEmitter.emit(event, { id, ...news }));
    // No socket is kept for this id, so a later send or close does nothing.
    if (!isOnline()) {
      tell('websocketFailed', { message: 'The phone is offline' });
      return;
    }
    const socket = new WebSocket(address, { family: 4 });
    open.set(id, socket);
    // Cuts the connection without a closing handshake, so none outlives the run.
    run.atEnd(() => socket.terminate());
    socket.on('open', () => tell('websocketOpen', { protocol: '' }));
    socket.on('message', (data) => tell('websocketMessage', { type: 'text', data: String(data) }));
    socket.on('error', ({ message }) => tell('websocketFailed', { message }));
    socket.on('close', (code) => tell('websocketClosed', { code, reason: '' }));
  }

  return {
    connect,
    send: (text: string, id: number) => open.get(id)?.send(text),
    close: (code: number, reason: string, id: number) => open.get(id)?.close(code, reason),
  };
}
