/*
 * Starts the flag client, follows the flags for the given context and offers them to screens
 * through React context. Each set of values that the client gives also goes to the store, where
 * the next run finds it. Until then the stored values stand in.
 */
import { createContext, type ReactNode, useEffect, useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import {
  followFlags,
  getGlobalLdClient,
  holdStoredFlags,
  startClient,
} from '@/foundation/flags/flagClient';
import type { FlagValues } from '@/foundation/flags/registry';
import { UPDATE_FEATURE_FLAGS } from '@/foundation/store/actionTypes';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import type { FlagClient, FlagContext, FlagSettings } from '@/platform/featureFlags/types';

/** The client once it can evaluate, and the flags as far as they are known. */
export const FlagsContext = createContext<{ client?: FlagClient; flags?: FlagValues }>({});

type Props = { children: ReactNode; context: FlagContext; config: FlagSettings };

export function LaunchDarklyProvider({ children, context, config }: Props) {
  const [client, setClient] = useState<FlagClient>();
  const store = useStore<RootState>();
  // Runs once, in the first render, so children already find the stored values.
  const [stored] = useState(() => holdStoredFlags(store.getState().featuresFlags));
  const [flags, setFlags] = useState<FlagValues>();
  const dispatch = useStoreDispatch();

  useEffect(() => {
    // The client is registered before it is configured, so a context that changes meanwhile starts
    // no second one; following the flags identifies the new context later.
    if (!getGlobalLdClient()) startClient(config, context).then(setClient);
  }, [config, context]);

  // The returned stop function ends the old watch before another begins.
  useEffect(() => client && followFlags(client, context, setFlags), [client, context]);

  useEffect(() => {
    if (flags) dispatch({ type: UPDATE_FEATURE_FLAGS, payload: { flags } });
  }, [flags, dispatch]);

  const offered = useMemo(() => ({ client, flags: flags ?? stored }), [client, flags, stored]);
  return <FlagsContext value={offered}>{children}</FlagsContext>;
}
