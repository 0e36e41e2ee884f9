import { once } from 'node:events';
import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context, MiddlewareHandler } from 'hono';
import type { Platform } from '../platform';
import { paths } from '../routes/paths';
import { toResponse } from './answer';
import { type CallRecord, masked, tokenKind } from './callLog';
import { readQuery } from './paths';
import { applyRule, takeRule } from './rules';

export type Env = { Bindings: HttpBindings; Variables: { body: unknown; bytes: Uint8Array } };

export const isSwitch = (path: string) => path.startsWith('/_test/');

const NOWHERE = 'HTTP/1.1 302 Found\r\nLocation: http://[\r\n\r\n';

/**
 * Closes the connection: the app sees "no connection". A browser would quietly ask again on a new
 * connection, unless it has been sent to an address that is none.
 */
function cut(c: Context<Env>) {
  const { socket } = c.env.incoming;
  if (c.req.header('sec-fetch-mode')) socket.end(NOWHERE);
  else socket.destroy();
  return RESPONSE_ALREADY_SENT;
}

async function hang(c: Context<Env>) {
  await once(c.env.incoming.socket, 'close');
  return RESPONSE_ALREADY_SENT;
}

export const offlineSwitch =
  (platform: Platform): MiddlewareHandler<Env> =>
  async (c, next) => {
    if (platform.offline && !isSwitch(c.req.path)) return cut(c);
    await next();
  };

/** Bytes are kept for uploads. A text that is no JSON stays a text. */
export const readBody: MiddlewareHandler<Env> = async (c, next) => {
  const bytes = new Uint8Array(await c.req.arrayBuffer());
  c.set('bytes', bytes);
  c.set('body', parse(bytes, c.req.header('content-type')));
  await next();
};

function parse(bytes: Uint8Array, type = '') {
  if (type.includes('multipart')) return `<${bytes.length} bytes>`;
  const text = new TextDecoder().decode(bytes);
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}

/** Writes down the app's calls and applies the rules of the running test to them. */
export const watchCalls =
  (platform: Platform): MiddlewareHandler<Env> =>
  async (c, next) => {
    const { method, path } = c.req;
    if (isSwitch(path)) return next();

    const query = readQuery(new URL(c.req.url).searchParams);
    const record: CallRecord = {
      method,
      path,
      query: masked(query),
      body: masked(c.get('body')),
      token: tokenKind(c.req.header('authorization'), platform.tokens),
      status: null,
      time: Date.now(),
    };
    if (/^\/(api|chat)\//.test(path) || paths.has(path)) platform.calls.push(record);

    const rule = takeRule(platform.rules, { method, path, query });
    if (rule?.hang) return hang(c);
    const answer = rule && (await applyRule(rule));
    if (rule?.cut) return cut(c);
    if (answer) c.res = toResponse(answer);
    else await next();
    if (rule?.loseAnswer) c.res = cut(c);
    else record.status = c.res.status;
  };
