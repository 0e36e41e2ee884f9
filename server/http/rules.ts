import { setTimeout as wait } from 'node:timers/promises';
import { paths } from '../routes/paths';
import { Answer } from './answer';
import type { Query } from './paths';

/** What happens to the calls that match, instead of or before their usual answer. */
export type Rule = {
  method?: string;
  path: string;
  /** Missing: until the rules are cleared. */
  times?: number;
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** Closes the connection without an answer. */
  cut?: boolean;
  /** The call arrives and counts, and only its answer is lost. */
  loseAnswer?: boolean;
  /** Never answers. */
  hang?: boolean;
};

/** The first rule that matches; one with `times` is used up by it. */
export function takeRule(
  rules: Rule[],
  call: { method: string; path: string; query: Query },
): Rule | undefined {
  const rule = rules.find(
    ({ method, path }) =>
      (!method || method.toUpperCase() === call.method) &&
      paths.matches(path, call.path, call.query),
  );
  if (rule?.times !== undefined) {
    rule.times -= 1;
    if (rule.times <= 0) rules.splice(rules.indexOf(rule), 1);
  }
  return rule;
}

/** The answer that the rule gives, or nothing when the call goes on as usual. */
export async function applyRule({ delayMs, status, body }: Rule): Promise<Answer | undefined> {
  if (delayMs) await wait(delayMs);
  if (status === undefined && body === undefined) return undefined;
  return new Answer(status ?? 200, body ?? { error: 'A rule asked for this answer.' });
}
