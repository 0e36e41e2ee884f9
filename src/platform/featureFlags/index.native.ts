/*
 * Wraps one LaunchDarkly client, which exists only once configure has a key and has imported the
 * library. Before that, evaluate returns the fallback, hasAnswer is false, and identify, watch and
 * close do nothing. Call configure before watch, since a listener given earlier is not remembered.
 */
import type { ReactNativeLDClient } from '@launchdarkly/react-native-client-sdk';
import type { FlagClient } from './types';

const EVALUATIONS = {
  Boolean: 'bool',
  Number: 'number',
  String: 'string',
  Object: 'json',
} as const;

// With bad reception flags may come late, but they come: the app has its last ones meanwhile.
const WHEN_REACHED = { noTimeout: true };

export function createFlagClient(): FlagClient {
  let client: ReactNativeLDClient | undefined;
  let asksForReasons = false;

  return {
    async configure({ mobileKey, stream, ...settings }, context) {
      if (!mobileKey) throw new Error('This build has no key of the flag service');
      const library = await import('@launchdarkly/react-native-client-sdk');
      asksForReasons = settings.debugMode;
      // Set before the first identify is awaited, so that watch and evaluate already reach the
      // client while the answer is under way.
      client = new library.ReactNativeLDClient(mobileKey, library.AutoEnvAttributes.Disabled, {
        debug: settings.debugMode,
        withReasons: settings.evaluationReasons,
        useReport: settings.useReport,
        initialConnectionMode: stream ? 'streaming' : 'polling',
      });
      await client.identify(context, WHEN_REACHED);
    },
    async identify(context) {
      await client?.identify(context, WHEN_REACHED);
    },
    // No client and a client without a single flag both count as no answer.
    hasAnswer: () => Object.keys(client?.allFlags() ?? {}).length > 0,
    evaluate(kind, key, fallback) {
      if (!client) return fallback;
      // The kind picks the method by name: "Boolean" gives "bool", and so boolVariation.
      const evaluation = EVALUATIONS[kind];
      if (asksForReasons) client[`${evaluation}VariationDetail`](key, fallback as never);
      return client[`${evaluation}Variation`](key, fallback as never);
    },
    watch(onChange) {
      client?.on('change', onChange);
      return () => client?.off('change', onChange);
    },
    async close() {
      await client?.close();
    },
  };
}
