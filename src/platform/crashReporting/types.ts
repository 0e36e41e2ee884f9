export type Attributes = Record<string, string>;

/** Does nothing before `start`, nor when it is started as off. */
export type CrashReporting = {
  start(isOn: boolean): void;
  setAttributes(attributes: Attributes): Promise<void>;
  recordError(error: Error, name: string): void;
};
