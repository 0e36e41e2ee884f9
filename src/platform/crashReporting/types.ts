export type Attributes = Record<string, string>;

/** Does nothing before `start`, nor in a build without the service's configuration. */
export type CrashReporting = {
  start(): void;
  setAttributes(attributes: Attributes): Promise<void>;
  recordError(error: Error, name: string): void;
};
