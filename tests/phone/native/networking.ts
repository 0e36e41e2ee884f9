/*
 * Carries the app's HTTP calls to a real server and reports each in React Native's own events. A
 * platform-specific entry brings the arguments into one shape and passes them to send, which tells
 * of response, data and completion under the call's id. Failures, being offline among them, end in
 * a completion event with an error text.
 */
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { type IncomingMessage, request } from 'node:http';
import type { Run } from '../run';

type Headers = Record<string, string>;
/** Android is given the headers in pairs. */
type Part = { headers: Headers | string[][]; string?: string; uri?: string };
type Body = { string?: string; formData?: Part[] };
type Call = { method: string; url: string; headers: Headers; data: Body };

/**
 * Counts on across runs, so no id of an earlier run comes again.
 */
let lastId = 0;

const BOUNDARY = 'between-parts';

/** A form as phones write it, with the files that it names. */
function multipart(parts: Part[]) {
  const pairs = (headers: Part['headers']) =>
    Array.isArray(headers) ? headers : Object.entries(headers);
  // Each part is its boundary and header lines, an empty line, the content and a line break. Lists
  // are joined with CRLF below, so the two empty strings at the end of a list close the headers.
  const pieces = parts.flatMap(({ headers, string, uri }) => [
    [`--${BOUNDARY}`, ...pairs(headers).map((pair) => pair.join(': ')), '', ''],
    uri ? readFileSync(new URL(uri)) : string,
    ['', ''],
  ]);
  const all = [...pieces, `--${BOUNDARY}--`];
  return Buffer.concat(
    all.map((piece) => Buffer.from(Array.isArray(piece) ? piece.join('\r\n') : (piece ?? ''))),
  );
}

/** What lies below React Native's own `XMLHttpRequest`: real calls, told of in events. */
export function networking(run: Run, isOnline: () => boolean) {
  const { DeviceEventEmitter, Platform }: typeof import('react-native') = require('react-native');

  async function send(id: number, { method, url, headers, data }: Call) {
    const tell = (event: string, ...news: unknown[]) =>
      run.answer(() => DeviceEventEmitter.emit(event, [id, ...news]));
    try {
      if (!isOnline()) throw new Error('The phone is offline');
      // IPv4 only, and with no shared agent each request has a connection of its own.
      const sent = request(url, { method, headers, family: 4, agent: false });
      if (data.formData) {
        // Replaces any content type from the app, since the boundary must be the one that
        // multipart writes.
        sent.setHeader('content-type', `multipart/form-data; boundary=${BOUNDARY}`);
        sent.end(multipart(data.formData));
      } else sent.end(data.string);
      // A refused connection makes once reject, which leads to the catch below.
      const answer: IncomingMessage = (await once(sent, 'response'))[0];
      // The body is read whole before anything is told, so a connection lost halfway yields only
      // the failed completion.
      const text = Buffer.concat(await answer.toArray()).toString();
      tell('didReceiveNetworkResponse', answer.statusCode, answer.headers, url);
      tell('didReceiveNetworkData', text);
      tell('didCompleteNetworkResponse', null, false);
    } catch (error) {
      tell('didCompleteNetworkResponse', String(error), false);
    }
  }

  const onIos = (call: Call, tellId: (id: number) => void) => {
    // On iOS the id is made here and must reach the caller before the events that bear it.
    tellId(++lastId);
    send(lastId, call);
  };
  const onAndroid = (method: string, url: string, id: number, headers: string[][], data: Body) =>
    send(id, { method, url, headers: Object.fromEntries(headers), data });

  return { sendRequest: Platform.OS === 'ios' ? onIos : onAndroid, abortRequest() {} };
}
