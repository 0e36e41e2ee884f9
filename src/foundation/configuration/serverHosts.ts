import { buildSettings } from '@/foundation/configuration/buildSettings';
import { holdWrites } from '@/foundation/storage/plainStore';
import { keyValueStore } from '@/platform/keyValueStore';
import { restartApp } from '@/platform/restart';

/** Where the app finds its servers: host names, with port, without scheme. */
export type ServerHosts = Record<'serverName' | 'accounts' | 'eventsUrl' | 'timelineUrl', string>;

/** Plain item with the hosts that a developer chose. */
export const CHOSEN_HOSTS = 'config';

const { serverName, accounts, eventsUrl, timelineUrl } = buildSettings.environment;
export const builtInHosts: ServerHosts = { serverName, accounts, eventsUrl, timelineUrl };

/** Starts the app anew on other servers. Of what it kept, only the secure items stay. */
export async function restartWithHosts(hosts: ServerHosts) {
  const releaseWrites = holdWrites();
  try {
    await keyValueStore.clear();
    await keyValueStore.setItem(CHOSEN_HOSTS, JSON.stringify(hosts));
  } catch (failure) {
    releaseWrites();
    throw failure;
  }
  await restartApp();
}
