/*
 * Builds the Hono app that answers for a platform. A request passes the middleware in the order of
 * registration, then the route that matches its method and path. `answer` wraps it in a Call,
 * checks access and runs the route; Answers, returned or thrown, become responses through
 * toResponse.
 */
import { type Context, Hono, type MiddlewareHandler } from 'hono';
import { cors } from 'hono/cors';
import { Answer, notFound, notPublished, toResponse } from './http/answer';
import { appFiles } from './http/appFiles';
import { Call } from './http/call';
import { admit, type Route } from './http/routes';
import { type Env, offlineSwitch, readBody, watchCalls } from './http/watch';
import type { Platform } from './platform';
import { calls, sights } from './routes/all';
import { switches } from './switches/all';

const allowed = {
  origin: '*',
  allowMethods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
  allowHeaders: ['authorization', 'content-type', 'accept', 'description'],
  exposeHeaders: ['location'],
  maxAge: 600,
};

const neverStored: MiddlewareHandler<Env> = async (c, next) => {
  // The header is looked at after the route has run, so a route's own cache-control stays.
  await next();
  if (!c.res.headers.has('cache-control')) c.res.headers.set('cache-control', 'no-store');
};

export function createApp(platform: Platform, appFolder?: string) {
  const app = new Hono<Env>();

  // It comes first, so it acts before the body is read or the call is watched.
  app.use(offlineSwitch(platform));
  app.use(neverStored, cors(allowed), readBody, watchCalls(platform));

  for (const [name, route] of Object.entries({ ...calls, ...sights, ...switches })) {
    // The key of a route holds both parts: `GET /items` gives `GET` and `/items`.
    const [method, path] = name.split(' ');
    app.on(method, path, (c) => answer(platform, route as Route, c));
  }
  // The lookahead keeps unknown paths below `api/` and the others from being answered with a page.
  if (appFolder) app.get(':page{(?!api/|chat/|_test/|pictures/).*}', appFiles(appFolder));

  app.notFound((c) => toResponse(notFound(`answer to ${c.req.method} ${c.req.path}`)));
  app.onError((error) => {
    console.error(error);
    return toResponse(new Answer(500, { error: String(error) }));
  });
  return app;
}

async function answer(platform: Platform, { access, run }: Route, c: Context<Env>) {
  try {
    const call = new Call<never>(platform, {
      path: c.req.path,
      params: c.req.param(),
      query: new URL(c.req.url).searchParams,
      body: c.get('body') ?? {},
      bytes: c.get('bytes'),
      token: admit(access, platform.tokens, c.req.header('authorization')),
    });
    // Only routes with `group` access refuse an unpublished event; a call without a known event
    // goes on.
    const event = call.eventId && platform.world.events[call.eventId];
    if (event && !event.published && access.includes('group')) throw notPublished();
    return toResponse(await run(call));
  } catch (problem) {
    if (problem instanceof Answer) return toResponse(problem);
    // What isn't an Answer goes on to onError, which logs it and answers 500.
    throw problem;
  }
}
