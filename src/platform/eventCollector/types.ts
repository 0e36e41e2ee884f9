/** Data and the schema that it follows. */
export type SelfDescribing = { schema: string; data: Record<string, unknown> };

export type CollectorSettings = { namespace: string; endpoint: string; appId: string };

/** The makers' Snowplow collector. Every call returns at once. */
export type EventCollector = {
  /** Off without an endpoint. */
  start(settings: CollectorSettings): void;
  track(event: SelfDescribing, contexts: SelfDescribing[]): void;
};
