import { type FlagKey, type FlagValues, featureFlags } from '@/foundation/flags/registry';
import { createFlagClient } from '@/platform/featureFlags';
import type { FlagClient, FlagContext, FlagSettings } from '@/platform/featureFlags/types';

const allKeys = Object.keys(featureFlags) as FlagKey[];

let globalClient: FlagClient | undefined;
let identified: FlagContext | undefined;
let evaluated: FlagValues = {};

/** The one client of the flag service. Absent until the provider has made it. */
export const getGlobalLdClient = () => globalClient;

export const getEvaluatedFlags = () => evaluated;

/** What the service said in an earlier run holds until it answers in this one. */
export function holdStoredFlags(stored: FlagValues) {
  const said = allKeys.filter((key) => stored[key] !== featureFlags[key].defaultVal);
  evaluated = Object.fromEntries(said.map((key) => [key, stored[key]]));
  return evaluated;
}

const isSame = (one: FlagContext, other?: FlagContext) =>
  JSON.stringify(one) === JSON.stringify(other);

/** Gives the client once it can evaluate; nothing where there is no service. */
export async function startClient(settings: FlagSettings, context: FlagContext) {
  const client = createFlagClient();
  globalClient = client;
  identified = context;
  try {
    await client.configure(settings, context);
    return client;
  } catch {
    return undefined; // every flag keeps its value
  }
}

/** A provider that is shown again afterwards starts with a new client. */
export function closeFeatureToggle() {
  globalClient?.close();
  globalClient = undefined;
}

/** Gives all flags for a context, and again when one changes, until stopped. */
export function followFlags(
  client: FlagClient,
  context: FlagContext,
  onValues: (all: FlagValues) => void,
) {
  function evaluate() {
    if (!client.hasAnswer()) return;
    const values = allKeys.map((key) => {
      const { type, defaultVal } = featureFlags[key];
      return [key, client.evaluate(type, key, defaultVal)];
    });
    evaluated = Object.fromEntries(values);
    onValues(evaluated);
  }

  const stop = client.watch(evaluate);
  const identifying = isSame(context, identified) ? Promise.resolve() : client.identify(context);
  identified = context;
  identifying.then(
    evaluate,
    () => {}, // the flags keep their last values until the service is heard of again
  );
  return stop;
}
