/** Firebase Analytics. Every call returns at once. */
export type Analytics = {
  /** Off in a build without Firebase. */
  start(isOn: boolean): void;
  logEvent(name: string, parameters: Record<string, string | undefined>): void;
  setUserId(id: string): void;
  setUserProperties(properties: Record<string, string>): void;
};
