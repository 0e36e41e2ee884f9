export type Properties = Record<string, unknown>;

/** Mixpanel. Every call returns at once. */
export type ProductAnalytics = {
  /** Off without the project's token. */
  start(token: string | false): void;
  track(name: string, properties: Properties): void;
  /** Adds properties to every later event. */
  registerSuperProperties(properties: Properties): void;
  /** How the service knows this installation; nothing while it is off. */
  getDistinctId(): Promise<string | undefined>;
};
