/*
 * Loads the Instana agent through `outsideService` and passes calls on to it. Those made before
 * `load` ends wait there and go out in order; without settings the service is off and they come to
 * nothing. An error in loading or in a call ends in the service, so callers need not catch it.
 */
import { outsideService } from '@/platform/outsideService';
import type { Monitoring, MonitoringSettings } from './types';

/** What is used of the agent. Its own types describe a global that it does not make. */
type Agent = {
  setup(key: string, reportingUrl: string, options: { collectionEnabled: boolean }): void;
  setIgnoreURLsByRegex(patterns: string[]): Promise<unknown>;
  setRedactHTTPQueryByRegex(patterns: string[]): Promise<unknown>;
  setView(name: string): void;
  setMeta(key: string, value: string): void;
  setUserID(id: string): void;
  setUserName(name: string): void;
  setUserEmail(email: string): void;
  reportEvent(name: string, options: { meta: Record<string, string> }): void;
  getSessionID(): Promise<string | null>;
};

// A thin library, and the requests of the start are worth watching: it need not wait.
const service = outsideService<Agent>(0);

/**
 * The library is imported in here so that it isn't loaded while the service is off.
 */
async function load(settings: MonitoringSettings) {
  const { key, reportingUrl, ignoredAddresses, secretQueryKeys } = settings;
  const library = (await import('@instana/react-native-agent')) as unknown as { default: Agent };
  const agent = library.default;
  agent.setup(key, reportingUrl, { collectionEnabled: true });
  // Each name has to match as a whole: "token" gives "^token$", which leaves "tokenType" alone.
  // Both lists are awaited before the agent is returned, so the waiting calls reach it only after
  // them.
  await agent.setRedactHTTPQueryByRegex(secretQueryKeys.map((name) => `^${name}$`));
  await agent.setIgnoreURLsByRegex(ignoredAddresses);
  return agent;
}

export const monitoring: Monitoring = {
  start: (settings) => service.start(settings ? () => load(settings) : false),
  setView(name) {
    service.tell((agent) => agent.setView(name));
  },
  setMeta(key, value) {
    service.tell((agent) => agent.setMeta(key, value));
  },
  setUser({ id, name, email }) {
    service.tell((agent) => {
      agent.setUserID(id);
      agent.setUserName(name);
      agent.setUserEmail(email);
    });
  },
  reportEvent(name, meta) {
    service.tell((agent) => agent.reportEvent(name, { meta }));
  },
  getSessionId: async () => (await service.tell((agent) => agent.getSessionID())) ?? undefined,
};
