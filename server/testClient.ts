/*
 * Gives tests an HTTP client for a platform, with short ways to its grants and levers. Every
 * request goes through `open`, and `call` adds reading the whole answer. Signing in is a chain: a
 * lever confirms the device, the device's token pays for the group grant, and the group's token
 * then goes with the calls. `testPlatform` ties all this to the hooks of Jest.
 */
import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { environment } from '../builds/general.json';
import { type PlatformOptions, type RunningPlatform, startPlatform } from './startPlatform';

type Extra = { body?: unknown; headers?: Record<string, string> };

const appCredentials = Buffer.from(`tarvolo:${environment.clientSecret}`).toString('base64');

/** Talks to a running platform as the app does, over real connections. */
export function testClient(address: string) {
  /** `name` is the method and the path, as in `GET /api/v1/status`. */
  async function open(name: string, authorization = '', { body, headers }: Extra = {}) {
    const [method, path] = name.split(' ');
    // Bytes go out untouched and undefined becomes an empty body. Everything else is turned into
    // JSON, a string too, which then arrives in quotes.
    const isRaw = body === undefined || body instanceof Uint8Array;
    const content = Buffer.from((isRaw ? body : JSON.stringify(body)) ?? '');
    const sent = request(address + path, {
      method,
      headers: {
        'content-type': 'application/json',
        'content-length': content.length,
        authorization,
        ...headers,
      },
    });
    sent.end(content);
    // Resolves with the head of the answer, while its body may still be coming. An endless stream
    // such as `GET /_test/pushes` therefore needs `open`, as `call` waits for the end.
    const [answer] = await once(sent, 'response');
    return answer as IncomingMessage;
  }

  async function call(name: string, authorization?: string, extra?: Extra) {
    const answer = await open(name, authorization, extra);
    const bytes = Buffer.concat(await answer.toArray());
    // An empty body stays an empty string even if it is declared as JSON, because `JSON.parse`
    // would throw.
    const isJson = answer.headers['content-type']?.includes('json') && bytes.length > 0;
    return {
      status: answer.statusCode,
      headers: answer.headers,
      bytes,
      body: isJson ? JSON.parse(bytes.toString()) : bytes.toString(),
    };
  }

  const asApp = (name: string, body?: unknown) => call(name, `Basic ${appCredentials}`, { body });

  const grant = (query: Record<string, string>) =>
    asApp(`POST /api/v2/userProfile/oauth/token?${new URLSearchParams(query)}`);

  const deviceGrant = (email: string, password = 'secret') =>
    grant({ grant_type: 'device', username: `phone/${email}`, password });

  // `signIn` hands on undefined when no group is named, and that picks 7 as well.
  const groupGrant = (deviceToken: string, groupId = 7) =>
    grant({
      grant_type: 'user_event_group',
      event_group: String(groupId),
      access_token: deviceToken,
    });

  /** Pulls one of the switches for tests. */
  const lever = (name: string, body?: unknown) => call(name, '', { body });

  /** Signs in without waiting for a mail, and enters an event group. */
  async function signIn(email: string, groupId?: number) {
    // Has to come first, since the grant is refused for a device that nobody has confirmed.
    await lever('POST /_test/devices/confirm', { email, always: true });
    const device = (await deviceGrant(email)).body;
    const group = (await groupGrant(device.access_token, groupId)).body;
    return {
      device,
      group,
      // Stays with the token from the sign-in. Once that has expired the calls get 401, even after
      // a refresh.
      call: (name: string, body?: unknown) => call(name, `Bearer ${group.access_token}`, { body }),
    };
  }

  return { open, call, asApp, grant, deviceGrant, groupGrant, lever, signIn };
}

/** Runs a platform for the tests of a file, and gives each test a fresh world. */
export function testPlatform(options?: PlatformOptions) {
  // Empty until `beforeAll` has run, and then filled in place because the tests already hold this
  // object. It can be used inside tests and hooks, not while the file loads.
  const client = {} as ReturnType<typeof testClient> & RunningPlatform;
  beforeAll(async () => {
    const running = await startPlatform(options);
    Object.assign(client, running, testClient(running.address));
  });
  // The server and its port stay for the whole file; only the world starts anew.
  beforeEach(() => client.lever('POST /_test/reset'));
  afterAll(() => client.close());
  return client;
}
