/*
 * Turns the open group, account and event into the context that flags are evaluated for, and wraps
 * the children in the flag provider. When one of the three ids changes in the store, a new context
 * goes down and the running client is asked again. The client lasts as long as this component is
 * mounted.
 */
import { type ReactNode, useEffect, useMemo } from 'react';
import { Platform } from 'react-native';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { closeFeatureToggle } from '@/foundation/flags/flagClient';
import { LaunchDarklyProvider } from '@/foundation/flags/LaunchDarklyProvider';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import type { FlagContext, FlagSettings } from '@/platform/featureFlags/types';

export const ldConfig: FlagSettings = {
  mobileKey: AppConfig.launchDarklyKey,
  evaluationReasons: AppConfig.launchDarklyDebug,
  debugMode: AppConfig.launchDarklyDebug,
  useReport: AppConfig.launchDarklyDebug,
  stream: Platform.OS === 'ios',
  localPlatform: AppConfig.localPlatform,
};

/**
 * Null, undefined, an empty string and 0 all end up as '0' in the context.
 */
type Id = string | number | null | undefined;

/** Flags differ by group, account and event, never by person. */
export const getUserContext = (groupId: Id, accountId: Id, eventId: Id): FlagContext => ({
  kind: 'user',
  key: 'TARVOLO',
  namespace: 'prod',
  groupId: String(groupId || 0),
  accountId: String(accountId || 0),
  eventId: String(eventId || 0),
});

/** Evaluates the flags for the group and event that are open. */
export function LaunchDarklyProviderWithContext({ children }: { children: ReactNode }) {
  const groupId = useStoreSelector((state) => state.eventGroupConfig.eventGroupId);
  const accountId = useStoreSelector((state) => state.eventGroupConfig.accountId);
  const eventId = useStoreSelector((state) => state.eventData.event.id);
  // The provider's effects compare the context by identity: a new object in each render would
  // restart the watch each time.
  const context = useMemo(
    () => getUserContext(groupId, accountId, eventId),
    [groupId, accountId, eventId],
  );

  // The function is returned as the cleanup, so it runs on unmount and not when the event changes.
  useEffect(() => closeFeatureToggle, []);

  return (
    <LaunchDarklyProvider context={context} config={ldConfig}>
      {children}
    </LaunchDarklyProvider>
  );
}
