/** Secrets by name, in the device's credential store. */
export type SecureItems = {
  get(name: string): Promise<string | undefined>;
  set(name: string, value: string): Promise<void>;
  remove(name: string): Promise<void>;
};
