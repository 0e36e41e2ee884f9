import type { FlagClient, FlagKind } from './types';

const TYPES: Record<FlagKind, string> = {
  Boolean: 'boolean',
  Number: 'number',
  String: 'string',
  Object: 'object',
};

const COMEBACKS = ['focus', 'online'];

/**
 * Takes the flags from the local platform, and looks again when the person or the connection comes
 * back. An app on the web has no flag service: its flags have their defaults.
 */
export function createFlagClient(): FlagClient {
  const listeners = new Set<() => void>();
  let flags: Record<string, unknown> | undefined;
  let address = '';
  let eventId = '0';

  async function load() {
    const asked = eventId;
    const answer = await fetch(`${address}/_test/flags?eventId=${asked}`);
    if (!answer.ok) throw new Error(`The local platform gave no flags: ${answer.status}`);
    const found = await answer.json();
    if (asked !== eventId) return; // another event was entered meanwhile
    if (JSON.stringify(found) === JSON.stringify(flags)) return;
    flags = found;
    for (const listener of listeners) listener();
  }
  const refresh = () => load().catch(() => {}); // the last values stay

  return {
    async configure({ localPlatform }, context) {
      if (!localPlatform) throw new Error('There is no flag service in the browser');
      address = localPlatform;
      eventId = context.eventId;
      for (const name of COMEBACKS) window.addEventListener(name, refresh);
      await refresh();
    },
    identify(context) {
      eventId = context.eventId;
      return load();
    },
    hasAnswer: () => Boolean(flags),
    evaluate: (kind, key, fallback) =>
      typeof flags?.[key] === TYPES[kind] ? flags?.[key] : fallback,
    watch(onChange) {
      listeners.add(onChange);
      return () => listeners.delete(onChange);
    },
    async close() {
      for (const name of COMEBACKS) window.removeEventListener(name, refresh);
    },
  };
}
