import type { FlagClient, FlagContext } from '@/platform/featureFlags/types';

/** For whom the service was asked to evaluate, in order. */
export const contexts: FlagContext[] = [];

const watchers = new Set<() => void>();
let flags: Record<string, unknown> | undefined;

/** The service says nothing until flags are set again. */
export function silenceFlags() {
  flags = undefined;
}

/** Changes flags at the service, which tells its clients. */
export function setFlags(changed: Record<string, unknown>) {
  flags = { ...flags, ...changed };
  for (const watcher of watchers) watcher();
}

export const createFlagClient = (): FlagClient => ({
  configure: async (_settings, context) => void contexts.push(context),
  identify: async (context) => void contexts.push(context),
  hasAnswer: () => Boolean(flags),
  evaluate: (_kind, key, fallback) => flags?.[key] ?? fallback,
  watch(onChange) {
    watchers.add(onChange);
    return () => watchers.delete(onChange);
  },
  close: async () => {},
});
