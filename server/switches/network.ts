/*
 * Controls how the platform behaves as a whole and what it remembers of its calls: it resets the
 * world, lists or clears the calls, adds or drops rules and takes the platform offline.
 */
import { Answer, need } from '../http/answer';
import { open, type Routes } from '../http/routes';
import type { Rule } from '../http/rules';
import { hangUp, type Scenario } from '../platform';
import { paths } from '../routes/paths';

export const network: Routes = {
  'POST /_test/reset': open<{ scenario?: Scenario }>(({ platform, body }) => {
    try {
      platform.reset(body.scenario);
    } catch (error) {
      throw new Answer(400, { error: String(error) });
    }
    return {};
  }),

  'GET /_test/calls': open(({ platform, query }) => {
    const [method, path] = [query.get('method')?.toUpperCase(), query.get('path')];
    // A filter that is not given lets everything pass; with both, a call has to meet both. The
    // method may be sent in lower case.
    const calls = platform.calls.filter(
      (call) =>
        (!method || method === call.method) &&
        (!path || paths.matches(path, call.path, call.query)),
    );
    return { count: calls.length, calls };
  }),

  'DELETE /_test/calls': open(({ platform }) => {
    platform.calls = [];
    return {};
  }),

  'POST /_test/rules': open<Rule>(({ platform, body }) => {
    need(body, 'path');
    platform.rules.push(body);
    return body;
  }),

  'DELETE /_test/rules': open(({ platform }) => {
    platform.rules = [];
    return {};
  }),

  'POST /_test/offline': open<{ on: boolean }>(({ platform, body }) => {
    platform.offline = body.on;
    // Hanging up belongs to going offline only; coming back just clears the flag.
    if (body.on) hangUp(platform);
    return { on: platform.offline };
  }),
};
