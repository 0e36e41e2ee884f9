export type MonitoringSettings = {
  key: string;
  reportingUrl: string;
  /** Requests to addresses that match one of these patterns are not watched. */
  ignoredAddresses: string[];
  /** Their values are left out of the watched addresses. */
  secretQueryKeys: string[];
};

/** Instana, which also watches the app's requests. Every call returns at once. */
export type Monitoring = {
  /** Off without its key. */
  start(settings: MonitoringSettings | false): void;
  setView(name: string): void;
  setMeta(key: string, value: string): void;
  setUser(user: { id: string; name: string; email: string }): void;
  reportEvent(name: string, meta: Record<string, string>): void;
  /** Nothing while the service is off, or where it gives none. */
  getSessionId(): Promise<string | undefined>;
};
