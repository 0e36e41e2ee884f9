import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import type { Run } from '../run';

type Headers = Record<string, string>;
type Body = { string?: string };
type Call = { method: string; url: string; headers: Headers; data: Body };

let lastId = 0;

/** What lies below React Native's own `XMLHttpRequest`: real calls, told of in events. */
export function networking(run: Run, isOnline: () => boolean) {
  const { DeviceEventEmitter, Platform }: typeof import('react-native') = require('react-native');

  async function send(id: number, { method, url, headers, data }: Call) {
    const tell = (event: string, ...news: unknown[]) =>
      run.answer(() => DeviceEventEmitter.emit(event, [id, ...news]));
    try {
      if (!isOnline()) throw new Error('The phone is offline');
      const sent = request(url, { method, headers, family: 4, agent: false }).end(data.string);
      const answer: IncomingMessage = (await once(sent, 'response'))[0];
      const text = Buffer.concat(await answer.toArray()).toString();
      tell('didReceiveNetworkResponse', answer.statusCode, answer.headers, url);
      tell('didReceiveNetworkData', text);
      tell('didCompleteNetworkResponse', null, false);
    } catch (error) {
      tell('didCompleteNetworkResponse', String(error), false);
    }
  }

  const onIos = (call: Call, tellId: (id: number) => void) => {
    tellId(++lastId);
    send(lastId, call);
  };
  const onAndroid = (method: string, url: string, id: number, headers: string[][], data: Body) =>
    send(id, { method, url, headers: Object.fromEntries(headers), data });

  return { sendRequest: Platform.OS === 'ios' ? onIos : onAndroid, abortRequest() {} };
}
